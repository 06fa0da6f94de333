import { useSelectedAppearanceMode } from '../theme/appearance';
import { useTheme } from '../theme/ThemeProvider';

/**
 * Returns a dark background for an image with light text, so that the text is legible until the
 * image has loaded.
 */
export function usePictureGround() {
  const { colors } = useTheme();
  // In the dark theme, the colour `dark` is light and `white` is dark.
  return useSelectedAppearanceMode() === 'dark' ? colors.white : colors.dark;
}
