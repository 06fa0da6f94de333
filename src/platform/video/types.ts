import type { ReactNode } from 'react';

/** A film without sound or controls that runs again and again, as large as the box around it. */
export type LoopingVideo = (props: {
  url: string;
  /** It can't be had. */
  onError: () => void;
}) => ReactNode;
