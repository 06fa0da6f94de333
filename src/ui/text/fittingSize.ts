import { fontSizes } from '../theme/scales';

/** Average width of a character, as a part of the font size. */
const LETTER = 0.5;

/**
 * Returns the font size with which a title fits into the width `room`. It is at least the size of
 * normal text.
 */
export const fittingSize = (title: string, room: number) =>
  Math.max(fontSizes.m.fontSize, Math.min(fontSizes.l.fontSize, room / (LETTER * title.length)));
