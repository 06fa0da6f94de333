/** Largest number of dots that a page indicator shows at a time. */
export const WINDOW = 5;
const HALF = 2;

/**
 * Returns by how many dots the row of dots is moved, so that the selected dot is visible. Negative
 * numbers move the row to the left.
 */
export function windowOffset(length: number, selected: number) {
  if (length <= WINDOW || selected < HALF) return 0;
  if (selected >= length - HALF) return WINDOW - length;
  return HALF - selected;
}

/** Returns whether a dot is smaller than the others, because more dots are hidden beyond it. */
export function isReduced(length: number, selected: number, index: number) {
  if (index === selected || index === 0 || index === length - 1) return false;
  const offset = windowOffset(length, selected);
  return index <= -offset || index >= WINDOW - 1 - offset;
}
