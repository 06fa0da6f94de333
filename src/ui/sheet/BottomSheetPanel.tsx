import { Suspense, useState } from 'react';
import { Platform, View } from 'react-native';
import { GestureDetector, useNativeGesture, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  FadeIn,
  interpolate,
  LayoutAnimationConfig,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useText } from '@/i18n/texts';
import { useKeyboardOffset } from '@/platform/keyboard';
import { TovemaPressable } from '../buttons/TovemaPressable';
import { CustomIcon } from '../icons/CustomIcon';
import { Delay } from '../screen/Delay';
import { useScreenSize } from '../screen/useScreenSize';
import { useTheme } from '../theme/ThemeProvider';
import { BottomSheetHandle } from './BottomSheetHandle';
import type { BottomSheetConfig } from './config';
import { HEADER_HEIGHT, OPEN_BACKDROP, TRANSITION } from './motion';

/**
 * Length of a downward drag that closes the sheet, as a part of the sheet's height. `HELD_DRAG`
 * limits the drag while the sheet can't be closed.
 */
const CLOSING_DRAG = 0.2;
const HELD_DRAG = 0.07;
/** Largest distance by which an upward drag stretches the sheet, in points. */
const OVERDRAG = 60;

/** Fades in the sheet's content while the sheet slides up. */
const arrive = FadeIn.duration(60).easing(Easing.bezier(0.16, 1, 0.3, 1));

interface Props {
  config: BottomSheetConfig;
  /**
   * Serial number of the open bottom sheet. When another one opens, the number changes, so that the
   * panel shows the new content.
   */
  count: number;
  rememberedHeight?: number;
  rememberHeight: (height: number) => void;
  fall: SharedValue<number>;
  backdropOpacity: SharedValue<number>;
  isAnimatingClose: SharedValue<boolean>;
  isCloseable: boolean;
  isAside?: boolean;
  closeBottomSheet: () => void;
}

export function BottomSheetPanel({
  config,
  count,
  rememberedHeight,
  rememberHeight,
  fall,
  backdropOpacity,
  isAnimatingClose,
  isCloseable,
  isAside = false,
  closeBottomSheet,
}: Props) {
  const { colors, space } = useTheme();
  const text = useText();
  const { height: screenHeight, width, insets } = useScreenSize();
  const keyboard = useKeyboardOffset();

  const maxHeight = screenHeight - insets.top - space.m;
  const bottomSpace = Math.max(insets.bottom, space.xl);
  const [measured, setMeasured] = useState({ count: 0, total: 0 });
  const start = rememberedHeight ?? (config.initialHeight && config.initialHeight + insets.bottom);
  const height = config.fullHeight
    ? maxHeight
    : Math.min(maxHeight, measured.count === count ? measured.total : (start ?? measured.total));

  const [scrolls, setScrolls] = useState(false);
  useAnimatedReaction(
    () => height + keyboard.get() >= maxHeight,
    (now, before) => {
      if (now !== before) scheduleOnRN(setScrolls, now);
    },
  );

  const panel = useAnimatedStyle(() => {
    const stretched = height + Math.max(0, fall.get()) * OVERDRAG;
    const next = Math.min(stretched, maxHeight - keyboard.get());
    return {
      height: keyboard.get() > 0 ? next : withTiming(next, TRANSITION),
      bottom: interpolate(fall.get(), [-1, 0], [-height, 0], 'clamp') + keyboard.get(),
    };
  });

  const scroller = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(config.disableScroll ? null : scroller);
  const scrolling = useNativeGesture({});
  const dragStart = useSharedValue({ fall: 0, backdrop: 0, scrolled: false });
  const drag = usePanGesture({
    simultaneousWith: scrolling,
    hitSlop: config.panHandleOnly ? { top: 0, height: HEADER_HEIGHT + space.m } : undefined,
    onBegin(event) {
      dragStart.set({
        fall: fall.get(),
        backdrop: backdropOpacity.get(),
        scrolled: scrolls && event.y > HEADER_HEIGHT && offset.get() > 0,
      });
    },
    onUpdate(event) {
      const { fall: from, backdrop, scrolled } = dragStart.get();
      // Ignores a drag that scrolls the content. A drag while the sheet is closing is ignored too,
      // because the sheet would stop halfway and the app would stay dark.
      if (scrolled || isAnimatingClose.get()) return;
      // If the content can scroll, an upward drag scrolls it and doesn't stretch the sheet.
      let delta = Math.max(scrolls ? 0 : -Infinity, event.translationY / height);
      if (!isCloseable) delta = Math.min(HELD_DRAG, delta);
      fall.set(from - delta);
      backdropOpacity.set(backdrop - OPEN_BACKDROP * delta);
    },
    onDeactivate() {
      if (dragStart.get().scrolled || isAnimatingClose.get()) return;
      if (isCloseable && fall.get() < dragStart.get().fall - CLOSING_DRAG)
        return closeBottomSheet();
      fall.set(withSpring(0));
      backdropOpacity.set(withSpring(OPEN_BACKDROP));
    },
  });

  const Content = config.component;
  const backgroundColor = config.backgroundColor ?? 'white';
  const isAuto = !config.fullHeight;
  // Shows no loader while the content's module loads. The first measured height is stored for the
  // next time, and it must not be the height of a loader.
  const content = Content && (
    <Suspense>
      <LayoutAnimationConfig skipEntering>
        <Content scrollViewRef={scroller} />
      </LayoutAnimationConfig>
    </Suspense>
  );
  const wrapper = (
    <Animated.View
      key={count}
      entering={arrive}
      style={isAuto ? undefined : { flex: 1 }}
      onLayout={({ nativeEvent }) => {
        if (!isAuto || nativeEvent.layout.height <= 0) return;
        const total = nativeEvent.layout.height + HEADER_HEIGHT + bottomSpace;
        setMeasured({ count, total });
        rememberHeight(Math.min(total, maxHeight));
      }}
    >
      {Platform.OS === 'android' ? <Delay ms={config.delay ?? 0}>{content}</Delay> : content}
    </Animated.View>
  );

  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        role="dialog"
        aria-label={config.title}
        accessibilityViewIsModal
        style={[
          {
            display: isAside ? 'none' : 'flex',
            position: 'absolute',
            zIndex: 21,
            elevation: 15,
            width,
            overflow: 'hidden',
            borderTopLeftRadius: 12,
            borderTopRightRadius: 12,
            backgroundColor: colors[backgroundColor],
          },
          panel,
        ]}
      >
        <LayoutAnimationConfig skipEntering>
          <BottomSheetHandle
            height={HEADER_HEIGHT}
            title={config.title ?? ''}
            backgroundColor={backgroundColor}
            isCloseable={isCloseable}
            closeComponent={
              <TovemaPressable
                testID="close"
                aria-label={text('app.general.close')}
                onPress={closeBottomSheet}
                onPressIsWorklet
                style={{
                  width: 44,
                  height: 44,
                  alignItems: 'center',
                  justifyContent: 'center',
                  elevation: 16,
                }}
              >
                <CustomIcon name="close" />
              </TovemaPressable>
            }
          />
        </LayoutAnimationConfig>
        {config.disableScroll ? (
          <View testID="bottomsheet-scroll" style={{ flex: 1 }}>
            {wrapper}
          </View>
        ) : (
          <GestureDetector gesture={scrolling}>
            <Animated.ScrollView
              ref={scroller}
              testID="bottomsheet-scroll"
              scrollEnabled={scrolls}
              bounces={false}
              overScrollMode={config.overScrollMode}
              keyboardShouldPersistTaps={config.keyboardShouldPersistTaps}
              contentContainerStyle={isAuto ? { paddingBottom: bottomSpace } : { flexGrow: 1 }}
              style={{ flex: 1 }}
            >
              {wrapper}
            </Animated.ScrollView>
          </GestureDetector>
        )}
      </Animated.View>
    </GestureDetector>
  );
}
