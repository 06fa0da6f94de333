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
 * Returns the new insets if the top or bottom one has grown, or else the stored ones. The layout
 * then stays in place while a system bar is hidden. On Android phones with a high navigation bar,
 * the top inset becomes `ANDROID_TOP`.
 */
export function settleInsets(stored: Insets, current: Insets, isAndroid: boolean): Insets {
  const grows =
    current.bottom > stored.bottom || (current.top > stored.top && stored.top !== ANDROID_TOP);
  if (!grows) return stored;
  return isAndroid && current.bottom > 24 && current.top < 48
    ? { ...current, top: ANDROID_TOP }
    : current;
}
