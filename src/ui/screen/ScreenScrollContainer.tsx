import type { ReactNode, Ref } from 'react';
import {
  Platform,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type ViewStyle,
} from 'react-native';
import Animated, {
  type AnimatedProps,
  type AnimatedRef,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useKeyboardOffset } from '@/platform/keyboard';
import { SystemBars } from '@/platform/systemBars';
import { useStickyBanner } from '../slots';
import { useSelectedAppearanceMode } from '../theme/appearance';
import {
  BOTTOM_TAB_BAR_HEIGHT,
  BOTTOM_TAB_BAR_HEIGHT_NO_INSET,
  columnInset,
  spaceDefaults,
} from '../theme/scales';
import { useScreenSize } from './useScreenSize';

/** The room that a banner above the tab bar takes. */
const BANNER_HEIGHT = 64;

/**
 * A scroll view that gets lower keeps the field in use in sight on Android. On iOS it does so only
 * where it makes room for the keyboard by itself.
 */
const scrollsToField = Platform.OS === 'ios';

type ScrollRef = AnimatedRef<Animated.ScrollView> | Ref<ScrollViewInstance>;

interface Props extends Omit<AnimatedProps<ScrollViewProps>, 'children'> {
  children: ReactNode;
  /** Takes a scroll handler of the UI thread as `onScroll` and reports every frame. */
  animated?: boolean;
  /** Keeps the content below the status bar. */
  topPadding?: boolean;
  /** Keeps the content above the tab bar or a sticky bottom bar. */
  forceBottomInset?: boolean;
  scrollRef?: ScrollRef;
}

export function ScreenScrollContainer({
  children,
  animated = false,
  topPadding = true,
  forceBottomInset = false,
  contentContainerStyle,
  scrollRef,
  ...rest
}: Props) {
  const { width, insets } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const { bannerShown } = useStickyBanner();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const keyboard = useKeyboardOffset();
  const aboveKeyboard = useAnimatedStyle(() => ({
    paddingBottom: scrollsToField ? 0 : keyboard.get(),
  }));

  const barHeight = insets.bottom > 0 ? BOTTOM_TAB_BAR_HEIGHT : BOTTOM_TAB_BAR_HEIGHT_NO_INSET;
  const bottom = (forceBottomInset ? barHeight : insets.bottom) + (bannerShown ? BANNER_HEIGHT : 0);
  const space = spaceDefaults.l;
  // Both kinds of scroll view take the same properties; only the animated one is typed for all.
  const Scroller = animated ? Animated.ScrollView : (ScrollView as typeof Animated.ScrollView);

  return (
    <Animated.View style={[{ flex: 1 }, aboveKeyboard]}>
      <SystemBars isDark={isDark} />
      <Scroller
        nestedScrollEnabled
        automaticallyAdjustKeyboardInsets={scrollsToField}
        scrollEventThrottle={animated ? 1 : undefined}
        scrollIndicatorInsets={{ top: 0, left: 0, right: 0, bottom: bottom - insets.bottom }}
        {...rest}
        // What the keyboard reaches in a browser comes to lie above the bars.
        style={[{ scrollPaddingBottom: bottom } as ViewStyle, rest.style]}
        ref={scrollRef as Ref<Animated.ScrollView>}
        contentContainerStyle={[
          {
            paddingHorizontal: columnInset(width, isTablet),
            paddingTop: topPadding ? insets.top || space : 0,
            paddingBottom: bottom + space,
          },
          contentContainerStyle,
        ]}
      >
        {children}
      </Scroller>
    </Animated.View>
  );
}
