/**
 * Height of the gradient below the title in a tab's header, in points. A subtitle adds `SUBTITLE`
 * to this height.
 */
const BAND = 58;
const SUBTITLE = 18;
/** Additional height of all headers on tablets, in points. */
export const TABLET_EXTRA = 18;

export const barHeightOf = (bigTitle: boolean) => (bigTitle ? 60 : 50);

/**
 * Returns the top position of the title. Screens without a notch get additional space above the
 * title.
 */
export const titleTop = (topInset: number) => (topInset > 24 ? topInset : topInset + 8);

interface Header {
  topInset: number;
  barHeight: number;
  main: boolean;
  hasSubtitle: boolean;
}

export function headerHeights({ topInset, barHeight, main, hasSubtitle }: Header) {
  const bar = barHeight + (main ? topInset : titleTop(topInset));
  return {
    /** Distance from the top of the screen to the lower edge of the title bar, in points. */
    MIN_HEADER_HEIGHT: bar,
    /** Distance from the top of the screen to the lower edge of the gradient, in points. */
    TOTAL_HEADER_HEIGHT: main ? bar + BAND + (hasSubtitle ? SUBTITLE : 0) : bar,
  };
}
