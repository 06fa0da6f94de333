import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Shadow } from '../effects/Shadow';
import { BASELINE_INSET } from '../theme/scales';
import { useTheme } from '../theme/ThemeProvider';

/** Shows text on a white card below a header. The card is as wide as the screen. */
export function TextContainer({ children }: { children: ReactNode }) {
  const { colors, space } = useTheme();
  return (
    <View style={{ marginBottom: space.m }}>
      <Shadow>
        <View
          style={{
            marginHorizontal: -(BASELINE_INSET + space.m),
            paddingHorizontal: space.l,
            paddingVertical: space.xl,
            borderBottomLeftRadius: 8,
            borderBottomRightRadius: 8,
            backgroundColor: colors.white,
          }}
        >
          {children}
        </View>
      </Shadow>
    </View>
  );
}

interface ContentContainerProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows its children on a background. The container covers elements that overlap it, such as an
 * image above.
 */
export function ContentContainer({ children, style }: ContentContainerProps) {
  const { colors, space } = useTheme();
  return (
    <View style={[{ padding: space.l, backgroundColor: colors.canvas, zIndex: 99 }, style]}>
      {children}
    </View>
  );
}
