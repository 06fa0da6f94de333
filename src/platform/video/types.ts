import type { ReactNode } from 'react';

/** Shows a video in a loop, without controls. The video fills its parent. */
export type LoopingVideo = (props: {
  url: string;
  /**
   * Plays the sound of the video, and lowers the volume of other apps. A silent video doesn’t
   * affect other apps.
   */
  hasSound?: boolean;
  isPaused?: boolean;
  onError?: () => void;
}) => ReactNode;
