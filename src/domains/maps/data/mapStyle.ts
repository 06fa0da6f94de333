import { setting } from '@/platform/build';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';

/** Returns the URL of the map's style: light, dark or satellite. */
export function useMapStyleUrl(isSatellite = false) {
  const isDark = useSelectedAppearanceMode() === 'dark';
  const style = isSatellite ? 'satellite' : setting(isDark ? 'MAP_STYLE_DARK' : 'MAP_STYLE_LIGHT');
  return `${setting('MAP_STYLE_HOST')}/maps/${style}/style.json?key=${setting('MAP_STYLE_KEY')}`;
}
