import { useScreenSize } from '../screen/useScreenSize';
import { imageHeaderHeights, type StickyImageHeaderSize } from './imageHeaderMotion';

/**
 * Returns the heights of an image header. Screens use the expanded height as the top padding of
 * their content.
 */
export const useStickyImageHeaderDimensions = (size: StickyImageHeaderSize = 'm') =>
  imageHeaderHeights(size, useScreenSize());
