import { useScreenSize } from '../screen/useScreenSize';
import { imageHeaderHeights, type StickyImageHeaderSize } from './imageHeaderMotion';

/** Screens pass the expanded height on to their scroll content as its top padding. */
export const useStickyImageHeaderDimensions = (size: StickyImageHeaderSize = 'm') =>
  imageHeaderHeights(size, useScreenSize());
