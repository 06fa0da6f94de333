export const spaceDefaults = { s: 6, m: 12, l: 18, xl: 24, xxl: 36 } as const;
export type Space = keyof typeof spaceDefaults;

/** Font size on line height. */
export const fontSizes = {
  s: { fontSize: 12, lineHeight: 16 },
  m: { fontSize: 14, lineHeight: 20 },
  l: { fontSize: 18, lineHeight: 20 },
  xl: { fontSize: 24, lineHeight: 30 },
  xxl: { fontSize: 30, lineHeight: 36 },
  xxxl: { fontSize: 42, lineHeight: 48 },
} as const;
export type FontSize = keyof typeof fontSizes;

export const buttonSizes = { roundButtonDiameter: 40 } as const;

/** Pressable areas with a padding of their own reach this far past the screen's side margin. */
export const BASELINE_INSET = 6;

/** On tablets the content stands in a centred column of this width. */
export const SCREEN_CONTAINER_MAX_WIDTH = 696;

/** From the edge of a screen to its content. */
export const columnInset = (screenWidth: number, isTablet: boolean) =>
  Math.max(spaceDefaults.l, isTablet ? (screenWidth - SCREEN_CONTAINER_MAX_WIDTH) / 2 : 0);

/** A sticky bar's height above the bottom inset; the tab bar is one, and lies on its side in landscape. */
export const BOTTOM_TAB_BAR_HEIGHT_NO_INSET = 78;
/** The room that scrolling screens leave below their content for the tab bar. */
export const BOTTOM_TAB_BAR_HEIGHT = 114;
