export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** A top inset that Android reports too small beside a tall navigation bar becomes this one. */
const ANDROID_TOP = 36;

/** The insets that the app uses from now on. They only grow: bars that hide for a moment move nothing. */
export function settleInsets(stored: Insets, current: Insets, isAndroid: boolean): Insets {
  const grows =
    current.bottom > stored.bottom || (current.top > stored.top && stored.top !== ANDROID_TOP);
  if (!grows) return stored;
  return isAndroid && current.bottom > 24 && current.top < 48
    ? { ...current, top: ANDROID_TOP }
    : current;
}
