import { useBrand, useTheme } from './ThemeProvider';

/**
 * Returns the colours of the brand's gradient for thin lines and small icons. Orlimont uses its
 * primary colour, because its gradient is dark blue even in dark mode.
 */
export function useLineGradient(): [string, string, string] {
  const { colors } = useTheme();
  const { ORX } = useBrand();
  return ORX
    ? [colors.primary, colors.primary, colors.primary]
    : [colors.gradientPrimary1, colors.gradientPrimary2, colors.gradientPrimary3];
}
