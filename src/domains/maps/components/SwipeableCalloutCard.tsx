import { type ReactNode, useEffect } from 'react';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Background } from '@/ui/screen/Background';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useTheme } from '@/ui/theme/ThemeProvider';

export const MARKER_CALLOUT_HEIGHT = 183;
/** Duration of the animation that shows or hides the card, in milliseconds. */
export const TRANSITION_TIME = 400;
/** Share of the card's height by which the guest has to swipe it down to close it. */
const CLOSE_SWIPE_THRESHOLD = 0.25;

const slide = { duration: TRANSITION_TIME, easing: Easing.out(Easing.exp) };
const firm = { overshootClamping: true };

interface Props {
  isOpen: boolean;
  onCloseSwipe: () => void;
  /**
   * Hides the handle at the top of the card. While a list inside the card scrolls sideways, the
   * handle would seem to belong to one item of the list.
   */
  isHandleHidden?: boolean;
  /** Distance between the open card and the lower edge of the screen, in points. */
  bottom?: number;
  children: ReactNode;
}

/** Shows a card that slides in from below. The guest can swipe it down to close it. */
export function SwipeableCalloutCard({
  isOpen,
  onCloseSwipe,
  isHandleHidden = false,
  bottom = 0,
  children,
}: Props) {
  const { colors } = useTheme();
  const { insets } = useScreenSize();
  const height = MARKER_CALLOUT_HEIGHT + insets.bottom;
  const hidden = height + bottom;
  /** Distance by which the card is moved down, in points. It is 0 while the card is open. */
  const y = useSharedValue(hidden);
  const start = useSharedValue(0);

  useEffect(() => {
    y.set(withTiming(isOpen ? 0 : hidden, slide));
  }, [isOpen, hidden, y]);

  const pan = usePanGesture({
    activeOffsetY: [-10, 10],
    onBegin: () => start.set(y.get()),
    onUpdate: ({ translationY }) => y.set(Math.max(0, start.get() + translationY)),
    onDeactivate() {
      const isAway = y.get() > height * CLOSE_SWIPE_THRESHOLD;
      y.set(withSpring(isAway ? hidden : 0, firm));
      if (isAway) scheduleOnRN(onCloseSwipe);
    },
  });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: y.get() }] }));
  const handle = useAnimatedStyle(() => ({ opacity: withTiming(isHandleHidden ? 0 : 1) }));

  return (
    <GestureDetector gesture={pan}>
      <Animated.View
        // `pointerEvents` is a prop here, because browsers ignore "box-none" in a style.
        pointerEvents="box-none"
        style={[{ position: 'absolute', left: 0, right: 0, bottom }, moved]}
      >
        <Background isCovered={!isOpen}>{children}</Background>
        <Animated.View
          style={[
            {
              position: 'absolute',
              top: 6,
              alignSelf: 'center',
              width: 36,
              height: 4,
              borderRadius: 2,
              backgroundColor: colors.light,
              pointerEvents: 'none',
            },
            handle,
          ]}
        />
      </Animated.View>
    </GestureDetector>
  );
}
