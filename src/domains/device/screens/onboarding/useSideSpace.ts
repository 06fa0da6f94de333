import { useScreenSize } from '@/ui/screen/useScreenSize';
import { SCREEN_CONTAINER_MAX_WIDTH, spaceDefaults } from '@/ui/theme/scales';

/**
 * Returns the space on each side of the content, in points. On wide screens, the content is a
 * centred column.
 */
export function useSideSpace() {
  const { width } = useScreenSize();
  return Math.max(spaceDefaults.xxl, (width - SCREEN_CONTAINER_MAX_WIDTH) / 2);
}
