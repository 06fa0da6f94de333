import { lightenDarkenColor } from '@/core/colors';
import { useSelectedAppearanceMode } from './appearance';
import { useTheme } from './ThemeProvider';

/** A whole page in `tertiary`, and its words. At night most of that colour's light is out. */
export function useColoredPage() {
  const { colors } = useTheme();
  return useSelectedAppearanceMode() === 'dark'
    ? ({ backgroundColor: lightenDarkenColor(colors.tertiary, -65), color: 'black' } as const)
    : ({ backgroundColor: colors.tertiary, color: 'white' } as const);
}
