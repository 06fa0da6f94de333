import { useBrand, useTheme } from './ThemeProvider';

/**
 * Returns the colours of the brand's gradient for thin lines and small icons. Orlimont uses a
 * single colour, because its gradient isn't visible on a dark background.
 */
export function useLineGradient(): [string, string, string] {
  const { colors } = useTheme();
  const { ORX } = useBrand();
  return ORX
    ? [colors.primary, colors.primary, colors.primary]
    : [colors.gradientPrimary1, colors.gradientPrimary2, colors.gradientPrimary3];
}
