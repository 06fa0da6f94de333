import { useSelectedAppearanceMode } from './appearance';
import { useTheme } from './ThemeProvider';

/**
 * Returns the colours of a screen with a coloured background. In dark mode, such a screen has the
 * same background as all others.
 */
export function useColoredPage() {
  const { colors } = useTheme();
  return useSelectedAppearanceMode() === 'dark'
    ? ({ backgroundColor: colors.canvas, color: 'black' } as const)
    : ({ backgroundColor: colors.tertiary, color: 'white' } as const);
}
