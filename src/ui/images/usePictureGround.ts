import { useSelectedAppearanceMode } from '../theme/appearance';
import { useTheme } from '../theme/ThemeProvider';

/**
 * Returns a dark background for an image with light text, so that the text is legible until the
 * image has loaded.
 */
export function usePictureGround() {
  const { colors } = useTheme();
  // In the dark theme, the colour named `white` is dark, and the colour named `dark` is light.
  return useSelectedAppearanceMode() === 'dark' ? colors.white : colors.dark;
}
