import type { ReactNode } from 'react';

export interface BackgroundProps {
  /** Something else lies over it, and has the guest's attention. */
  isCovered: boolean;
  /** Nothing of it shows while it is covered: a browser would go on painting it. */
  isOutOfSight?: boolean;
  /** Another like it takes its place: the keyboard's focus goes on to the same button there. */
  passesFocus?: boolean;
  children: ReactNode;
}
