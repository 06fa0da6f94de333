import type { ReactNode } from 'react';

export interface BackgroundProps {
  /** True while a bottom sheet, a popup or another screen covers the content. */
  isCovered: boolean;
  /**
   * Hides covered content, so that browsers don't paint it. With "laidOut", browsers still
   * calculate its layout, so that it can appear immediately. With "asItWas", they ignore its
   * changes until it is visible again.
   */
  outOfSight?: 'laidOut' | 'asItWas';
  /**
   * When another screen covers this one, moves the keyboard focus to the button with the same test
   * id on the other screen. Both screens must have the same buttons.
   */
  passesFocus?: boolean;
  children: ReactNode;
}
