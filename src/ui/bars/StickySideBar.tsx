import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedProps } from 'react-native-reanimated';
import { useScreenSize } from '../screen/useScreenSize';
import { useKeyShown, useStickyBanner } from '../slots';
import { BOTTOM_TAB_BAR_HEIGHT_NO_INSET } from '../theme/scales';
import { useTheme } from '../theme/ThemeProvider';
import { CurvedBottomBar } from './CurvedBottomBar';

interface Props extends Pick<AnimatedProps<object>, 'entering' | 'exiting' | 'layout'> {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Gives the bar the curved background of the tab bar, which is at the left edge of a landscape
   * screen.
   */
  isBottomTabs?: boolean;
}

const WIDTH = BOTTOM_TAB_BAR_HEIGHT_NO_INSET;

/**
 * Shows its children at the left edge of a landscape screen, where `StickyBottomBar` would need too
 * much height.
 */
export function StickySideBar({
  children,
  style,
  containerStyle,
  isBottomTabs = false,
  ...transitions
}: Props) {
  const { colors } = useTheme();
  const { width, height, insets } = useScreenSize();
  const banner = useStickyBanner();
  const keyShown = useKeyShown();
  const isAnimated = Boolean(transitions.entering || transitions.exiting);

  return (
    <Animated.View
      {...transitions}
      // `pointerEvents` is a prop here, because browsers ignore "box-none" in a style.
      pointerEvents="box-none"
      style={[{ position: 'absolute', left: 0, right: 0, bottom: 0, height }, containerStyle]}
    >
      {!isAnimated && (
        <View
          pointerEvents="box-none"
          style={{
            position: 'absolute',
            left: WIDTH,
            bottom: insets.bottom,
            width: width - WIDTH,
          }}
        >
          {banner.component}
        </View>
      )}
      <View
        style={[
          {
            width: WIDTH,
            height,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: colors.bottomBar,
            borderTopRightRadius: 12,
            zIndex: 1,
            elevation: 2,
          },
          style,
        ]}
      >
        {isBottomTabs && (
          <View
            style={{
              position: 'absolute',
              top: 0,
              left: WIDTH,
              transform: 'rotate(90deg)',
              transformOrigin: '0 0',
            }}
          >
            <CurvedBottomBar active={keyShown} backgroundColor={colors.bottomBar} />
          </View>
        )}
        {children}
      </View>
    </Animated.View>
  );
}
