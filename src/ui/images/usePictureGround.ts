import { useSelectedAppearanceMode } from '../theme/appearance';
import { useTheme } from '../theme/ThemeProvider';

/** Lies under a picture with light words on it, which need something dark until it is there. */
export function usePictureGround() {
  const { colors } = useTheme();
  // At night `dark` is light.
  return useSelectedAppearanceMode() === 'dark' ? colors.white : colors.dark;
}
