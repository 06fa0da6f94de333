import { useBrand, useTheme } from './ThemeProvider';

/** The brand's gradient for thin lines and small signs. The second brand's is one dark blue, which nobody sees on dark. */
export function useLineGradient(): [string, string, string] {
  const { colors } = useTheme();
  const { ORX } = useBrand();
  return ORX
    ? [colors.primary, colors.primary, colors.primary]
    : [colors.gradientPrimary1, colors.gradientPrimary2, colors.gradientPrimary3];
}
