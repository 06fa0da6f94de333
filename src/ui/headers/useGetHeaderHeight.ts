import { useScreenSize } from '../screen/useScreenSize';
import { headerHeights } from './headerHeights';

/** For whoever places something below a header. */
export function useGetHeaderHeight(hasSubtitle = false, main = false, barHeight = 50) {
  const { insets } = useScreenSize();
  return headerHeights({ topInset: insets.top, barHeight, main, hasSubtitle }).TOTAL_HEADER_HEIGHT;
}
