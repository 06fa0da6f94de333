export const spaceDefaults = { s: 6, m: 12, l: 18, xl: 24, xxl: 36 } as const;
export type Space = keyof typeof spaceDefaults;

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

/** Distance by which cards and rows extend into the side margins of the screen, in points. */
export const BASELINE_INSET = 6;

/** Maximum width of the centred content on tablets, in points. */
export const SCREEN_CONTAINER_MAX_WIDTH = 696;

/** Returns the distance between the edge of the screen and the content, in points. */
export const columnInset = (screenWidth: number, isTablet: boolean) =>
  Math.max(spaceDefaults.l, isTablet ? (screenWidth - SCREEN_CONTAINER_MAX_WIDTH) / 2 : 0);

/**
 * Height of a bar at the bottom, without the bottom inset, in points. It is also the width of the
 * tab bar in landscape.
 */
export const BOTTOM_TAB_BAR_HEIGHT_NO_INSET = 78;
/** Space that scrolling screens leave for the tab bar, in points. */
export const BOTTOM_TAB_BAR_HEIGHT = 114;
