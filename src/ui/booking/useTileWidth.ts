import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useScreenSize } from '../screen/useScreenSize';
import { BASELINE_INSET, columnInset, spaceDefaults } from '../theme/scales';

/**
 * Returns the width of each tile in a row of `count` tiles. The row is a little wider than the text
 * around it.
 */
export function useTileWidth(count: number) {
  const { width } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const row = width - 2 * columnInset(width, isTablet) + 2 * BASELINE_INSET;
  return Math.floor((row - (count - 1) * spaceDefaults.s) / count);
}
