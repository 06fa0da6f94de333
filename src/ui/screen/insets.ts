export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/**
 * Top inset for Android phones with a high navigation bar, in points. The top inset that these
 * phones report is unreliable.
 */
const ANDROID_TOP = 36;

/**
 * Returns the insets that the app uses. They are only replaced when the top or the bottom inset has
 * grown, so that the layout doesn't move when a system bar is hidden for a moment.
 */
export function settleInsets(stored: Insets, current: Insets, isAndroid: boolean): Insets {
  const grows =
    current.bottom > stored.bottom || (current.top > stored.top && stored.top !== ANDROID_TOP);
  if (!grows) return stored;
  return isAndroid && current.bottom > 24 && current.top < 48
    ? { ...current, top: ANDROID_TOP }
    : current;
}
