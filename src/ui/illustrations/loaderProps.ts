import type { StyleProp, ViewStyle } from 'react-native';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useBrand } from '../theme/ThemeProvider';

type LoaderColor = 'green' | 'white' | 'blue';

export interface LoaderProps {
  color?: LoaderColor;
  /** Width and height, in points. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export function useLoaderColor(chosen?: LoaderColor): LoaderColor {
  const { brandSelect } = useBrand();
  const isDark = useSelectedAppearanceMode() === 'dark';
  // Orlimont's loader is white in dark mode, because its blue isn't visible on a dark background.
  return chosen ?? brandSelect<LoaderColor>({ TVK: 'green', ORX: isDark ? 'white' : 'blue' });
}
