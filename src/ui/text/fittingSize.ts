import { fontSizes } from '../theme/scales';

/** Average width of a character, as a part of the font size. */
const LETTER = 0.5;

/** Returns the font size of a title. It is smaller for a long title on a narrow phone. */
export const fittingSize = (title: string, room: number) =>
  Math.max(fontSizes.m.fontSize, Math.min(fontSizes.l.fontSize, room / (LETTER * title.length)));
