import type { ReactNode } from 'react';

export interface BackgroundProps {
  /** Something else lies over it, and has the guest's attention. */
  isCovered: boolean;
  /**
   * Nothing of it shows while it is covered, and a browser need not paint it: `laidOut` what still loads, and is to be
   * ready when it opens, `asItWas` what can wait without any work.
   */
  outOfSight?: 'laidOut' | 'asItWas';
  /** Another like it takes its place: the keyboard's focus goes on to the same button there. */
  passesFocus?: boolean;
  children: ReactNode;
}
