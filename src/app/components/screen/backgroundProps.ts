import type { ReactNode } from 'react';

export interface BackgroundProps {
  /** Something lies over it that the guest has to deal with first. */
  isCovered: boolean;
  children: ReactNode;
}
