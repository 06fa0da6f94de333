import { useSelectedAppearanceMode } from './appearance';
import { useTheme } from './ThemeProvider';

/** A whole page in `tertiary`, and its words. At night it is as dark as all others. */
export function useColoredPage() {
  const { colors } = useTheme();
  return useSelectedAppearanceMode() === 'dark'
    ? ({ backgroundColor: colors.canvas, color: 'black' } as const)
    : ({ backgroundColor: colors.tertiary, color: 'white' } as const);
}
