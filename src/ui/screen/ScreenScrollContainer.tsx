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

/** Height of a banner above the tab bar, in points. */
const BANNER_HEIGHT = 64;

/**
 * True if the scroll view has to adjust its insets to keep the focused field visible. Android keeps
 * the field visible automatically when the scroll view shrinks.
 */
const scrollsToField = Platform.OS === 'ios';

type ScrollRef = AnimatedRef<Animated.ScrollView> | Ref<ScrollViewInstance>;

interface Props extends Omit<AnimatedProps<ScrollViewProps>, 'children' | 'ref'> {
  children: ReactNode;
  /** Allows an animated scroll handler as `onScroll`, which is then called for every frame. */
  animated?: boolean;
  /** Adds space for the status bar at the top. */
  topPadding?: boolean;
  /** Adds space for the tab bar or another bar at the bottom. */
  forceBottomInset?: boolean;
  scrollRef?: ScrollRef;
  /**
   * Ref from a `FlatList` that uses this component as its scroll view. All other callers use
   * `scrollRef`.
   */
  ref?: ScrollRef;
}

export function ScreenScrollContainer({
  children,
  animated = false,
  topPadding = true,
  forceBottomInset = false,
  contentContainerStyle,
  ref,
  scrollRef = ref,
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
  // Both scroll views accept the same props, but only the type of the animated one allows all of
  // them.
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
        // If an element gets the keyboard focus, browsers scroll until it is visible.
        // `scrollPaddingBottom` keeps the element above the bars at the bottom.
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
