import { fontSizes } from '../theme/scales';

/** The width of a letter, in parts of its size: a little more than most titles need. */
const LETTER = 0.5;

/** A title's size. Only a very long one on a narrow phone is written smaller. */
export const fittingSize = (title: string, room: number) =>
  Math.max(fontSizes.m.fontSize, Math.min(fontSizes.l.fontSize, room / (LETTER * title.length)));
