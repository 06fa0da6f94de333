import type { ReactNode } from 'react';

export interface BackgroundProps {
  /** True while a bottom sheet, a popup or another screen covers the content. */
  isCovered: boolean;
  /**
   * Stops browsers from painting covered content. By default, the content stays visible behind a
   * popup. "laidOut" keeps the layout up to date, so that the content can appear immediately.
   * "asItWas" updates the layout only when the content is visible again.
   */
  outOfSight?: 'laidOut' | 'asItWas';
  /**
   * When another screen covers this one, moves the keyboard focus to the other screen’s copy of the
   * focused button. Both buttons must have the same test id.
   */
  passesFocus?: boolean;
  children: ReactNode;
}
