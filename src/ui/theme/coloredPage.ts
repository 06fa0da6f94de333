import { useSelectedAppearanceMode } from './appearance';
import { useTheme } from './ThemeProvider';

/**
 * Returns the colours of a screen with a coloured background. In the dark theme, the background is
 * the usual one.
 */
export function useColoredPage() {
  const { colors } = useTheme();
  return useSelectedAppearanceMode() === 'dark'
    ? ({ backgroundColor: colors.canvas, color: 'black' } as const)
    : ({ backgroundColor: colors.tertiary, color: 'white' } as const);
}
