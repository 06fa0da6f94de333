import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { spaceDefaults } from '@/ui/theme/scales';

/**
 * Returns the distances between the edges of the header's image and the elements on it: the bell,
 * and the badge with the dates.
 */
export function useHeaderEdges() {
  const { insets } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const space = isTablet ? ('xxl' as const) : ('m' as const);
  return { space, side: spaceDefaults[space], top: insets.top > 24 ? insets.top : insets.top + 6 };
}
