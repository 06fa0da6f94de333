/** So many dots show at once. */
export const WINDOW = 5;
const HALF = 2;

/** How many dots the row has moved: 0, or less when it has moved to the left. */
export function windowOffset(length: number, selected: number) {
  if (length <= WINDOW || selected < HALF) return 0;
  if (selected >= length - HALF) return WINDOW - length;
  return HALF - selected;
}

/** The dots at the window's edges shrink where the list goes on. */
export function isReduced(length: number, selected: number, index: number) {
  if (index === selected || index === 0 || index === length - 1) return false;
  const offset = windowOffset(length, selected);
  return index <= -offset || index >= WINDOW - 1 - offset;
}
