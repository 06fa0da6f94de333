import { useScreenSize } from '@/ui/screen/useScreenSize';
import { SCREEN_CONTAINER_MAX_WIDTH, spaceDefaults } from '@/ui/theme/scales';

/** The room beside the content, which stands in a centred column on wide screens. */
export function useSideSpace() {
  const { width } = useScreenSize();
  return Math.max(spaceDefaults.xxl, (width - SCREEN_CONTAINER_MAX_WIDTH) / 2);
}
