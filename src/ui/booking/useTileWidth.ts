import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useScreenSize } from '../screen/useScreenSize';
import { BASELINE_INSET, columnInset, spaceDefaults } from '../theme/scales';

/** The width of each tile in a row of so many, which reaches a little past the text around it. */
export function useTileWidth(count: number) {
  const { width } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const row = width - 2 * columnInset(width, isTablet) + 2 * BASELINE_INSET;
  return Math.floor((row - (count - 1) * spaceDefaults.s) / count);
}
