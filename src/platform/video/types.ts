import type { ReactNode } from 'react';

/** A film without controls that runs again and again, as large as the box around it. */
export type LoopingVideo = (props: {
  url: string;
  /** Unless it has, music from another app goes on. */
  hasSound?: boolean;
  /** Stands still and silent, for as long as something covers it. */
  isPaused?: boolean;
  /** It can't be had. */
  onError?: () => void;
}) => ReactNode;
