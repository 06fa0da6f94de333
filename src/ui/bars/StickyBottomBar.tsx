import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  type AnimatedProps,
  useAnimatedStyle,
  withSpring,
} from 'react-native-reanimated';
import { useKeyboardOffset } from '@/platform/keyboard';
import { useScreenSize } from '../screen/useScreenSize';
import { useKeyShown, useStickyBanner } from '../slots';
import { BOTTOM_TAB_BAR_HEIGHT_NO_INSET } from '../theme/scales';
import { useTheme } from '../theme/ThemeProvider';
import { CurvedBottomBar } from './CurvedBottomBar';

interface Props extends Pick<AnimatedProps<object>, 'entering' | 'exiting' | 'layout'> {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Makes the bar as high as its content. */
  autoHeight?: boolean;
  /** Additional space below the content, in points. */
  extraHeight?: number;
  /** Draws the background of the tab bar, which curves around the button of the digital key. */
  isBottomTabs?: boolean;
  sticksToKeyboard?: boolean;
}

const ride = { mass: 1, stiffness: 100, damping: 18 };

/** Shows its children at the bottom of a screen, above the scrolling content. */
export function StickyBottomBar({
  children,
  style,
  containerStyle,
  autoHeight = false,
  extraHeight = 0,
  isBottomTabs = false,
  sticksToKeyboard = false,
  ...transitions
}: Props) {
  const { colors } = useTheme();
  const { insets } = useScreenSize();
  const banner = useStickyBanner();
  const keyShown = useKeyShown();
  const keyboard = useKeyboardOffset();

  const position = useAnimatedStyle(() => {
    if (!sticksToKeyboard) return { bottom: 0 };
    // The keyboard may cover the safe area below the buttons, so the bar moves up a little less.
    return { bottom: withSpring(Math.max(0, keyboard.get() - insets.bottom), ride) };
  });

  return (
    <Animated.View
      {...transitions}
      // `pointerEvents` is a prop here, because browsers ignore "box-none" in a style.
      pointerEvents="box-none"
      style={[{ position: 'absolute', left: 0, right: 0 }, position, containerStyle]}
    >
      {banner.component}
      <View
        style={[
          {
            flexDirection: 'row',
            height: autoHeight ? undefined : BOTTOM_TAB_BAR_HEIGHT_NO_INSET + insets.bottom,
            paddingBottom: insets.bottom + extraHeight,
            backgroundColor: colors.bottomBar,
            borderTopLeftRadius: 12,
            borderTopRightRadius: 12,
            borderTopWidth: 0,
            zIndex: 1,
            elevation: 2,
          },
          style,
        ]}
      >
        {isBottomTabs && <CurvedBottomBar active={keyShown} backgroundColor={colors.bottomBar} />}
        {children}
      </View>
    </Animated.View>
  );
}
