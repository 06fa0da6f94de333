import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useTheme } from '../theme/ThemeProvider';

interface Props {
  children: ReactNode;
  /** Moves the shadow away from the children. */
  topOffset?: number;
  position?: 'bottom' | 'top';
  radius?: number;
}

/** A soft shadow below or above a card. In the dark there is none. */
export function Shadow({ children, topOffset = 0, position = 'bottom', radius = 8 }: Props) {
  const { colors } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';

  // A strip that hides behind the children and throws its shadow over their edge.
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
