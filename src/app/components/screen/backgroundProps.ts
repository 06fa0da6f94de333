import type { ReactNode } from 'react';

export interface BackgroundProps {
  /** Something else lies over it, and has the guest's attention. */
  isCovered: boolean;
  children: ReactNode;
}
