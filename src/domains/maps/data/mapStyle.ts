import { setting } from '@/platform/build';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';

/** The address of the map's drawing: by day, by night, or from above. */
export function useMapStyleUrl(isSatellite = false) {
  const isDark = useSelectedAppearanceMode() === 'dark';
  const style = isSatellite ? 'satellite' : setting(isDark ? 'MAP_STYLE_DARK' : 'MAP_STYLE_LIGHT');
  return `${setting('MAP_STYLE_HOST')}/maps/${style}/style.json?key=${setting('MAP_STYLE_KEY')}`;
}
