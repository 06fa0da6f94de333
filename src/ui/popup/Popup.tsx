import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useScreenSize } from '../screen/useScreenSize';
import { useTheme } from '../theme/ThemeProvider';

/** The plain frame of a screen or a window that looks like a popup. */
export function Popup({ children }: { children: ReactNode }) {
  const { colors, space } = useTheme();
  const { height, width } = useScreenSize();
  return (
    <View
      // Takes the touches, so that nothing behind it gets them.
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
