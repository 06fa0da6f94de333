import type { ReactNode } from 'react';

export interface BackgroundProps {
  /** True while a bottom sheet, a popup or another screen covers the content. */
  isCovered: boolean;
  /**
   * Hides covered content in browsers. "laidOut" keeps the layout up to date, for content that is
   * still loading. "asItWas" doesn't update the layout until the content is visible again.
   */
  outOfSight?: 'laidOut' | 'asItWas';
  /**
   * When another screen covers this one, moves the keyboard focus to the same button on the other
   * screen, such as the close button. Both buttons must have the same test id.
   */
  passesFocus?: boolean;
  children: ReactNode;
}
