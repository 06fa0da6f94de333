import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useTheme } from '../theme/ThemeProvider';

interface Props {
  children: ReactNode;
  /** Distance by which the shadow is moved away from the children, in points. */
  topOffset?: number;
  position?: 'bottom' | 'top';
  radius?: number;
}

/** Draws a soft shadow below or above its children. There is no shadow in dark mode. */
export function Shadow({ children, topOffset = 0, position = 'bottom', radius = 8 }: Props) {
  const { colors } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';

  // The strip is hidden behind the children. Only its shadow is visible.
  const strip: ViewStyle = {
    position: 'absolute',
    left: 26,
    right: 24,
    height: 12,
    borderRadius: radius,
    pointerEvents: 'none',
    [position]: 8 - topOffset,
    boxShadow: `0px ${position === 'bottom' ? 16 : -16}px 24px ${colors.shade}`,
  };
  return (
    <View>
      {!isDark && <View style={strip} />}
      {children}
    </View>
  );
}
