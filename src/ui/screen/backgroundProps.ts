import type { ReactNode } from 'react';

export interface BackgroundProps {
  /** True while a bottom sheet, a popup or another screen covers the content. */
  isCovered: boolean;
  /**
   * Hides the content while it is covered, so that browsers don't paint it. With `laidOut`, hidden
   * content still loads. With `asItWas`, the browser doesn't update it until it is visible again.
   */
  outOfSight?: 'laidOut' | 'asItWas';
  /**
   * Moves the keyboard focus to the same button on the next screen, because that screen looks the
   * same.
   */
  passesFocus?: boolean;
  children: ReactNode;
}
