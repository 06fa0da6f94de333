import type { ReactNode } from 'react';

export interface BackgroundProps {
  /** True while a bottom sheet, a popup or another screen covers the content. */
  isCovered: boolean;
  /**
   * Hides covered content, so that browsers don't paint it. With `laidOut` it still loads and is
   * ready when it becomes visible. With `asItWas` it does nothing until then.
   */
  outOfSight?: 'laidOut' | 'asItWas';
  /**
   * Moves the keyboard focus to the same button on the next screen, because that screen looks the
   * same.
   */
  passesFocus?: boolean;
  children: ReactNode;
}
