import { useScreenSize } from '../screen/useScreenSize';
import { headerHeights } from './headerHeights';

/** Returns the height of a header, for content that is placed below it. */
export function useGetHeaderHeight(hasSubtitle = false, main = false, barHeight = 50) {
  const { insets } = useScreenSize();
  return headerHeights({ topInset: insets.top, barHeight, main, hasSubtitle }).TOTAL_HEADER_HEIGHT;
}
