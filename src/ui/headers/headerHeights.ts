/** How far a main header's gradient reaches below its title bar. */
const BAND = 58;
const SUBTITLE = 18;
/** Tablets get that much more. */
export const TABLET_EXTRA = 18;

export const barHeightOf = (bigTitle: boolean) => (bigTitle ? 60 : 50);

/** Screens without a notch get some air below the status bar. */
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
    /** The title bar. */
    MIN_HEADER_HEIGHT: bar,
    /** Down to the gradient's lower edge. */
    TOTAL_HEADER_HEIGHT: main ? bar + BAND + (hasSubtitle ? SUBTITLE : 0) : bar,
  };
}
