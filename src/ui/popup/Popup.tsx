import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useScreenSize } from '../screen/useScreenSize';
import { useTheme } from '../theme/ThemeProvider';

/** Renders the dark background and white box of a popup. */
export function Popup({ children }: { children: ReactNode }) {
  const { colors, space } = useTheme();
  const { height, width } = useScreenSize();
  return (
    <View
      // Prevents taps on the content behind the popup.
      onStartShouldSetResponder={() => true}
      style={{
        width,
        height,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: 'rgba(0,0,0,0.7)',
      }}
    >
      <View
        style={{
          width: 0.8 * width,
          borderRadius: 8,
          padding: space.l,
          backgroundColor: colors.white,
        }}
      >
        {children}
      </View>
    </View>
  );
}
