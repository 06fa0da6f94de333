import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  type AnimatedStyle,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { ease } from '../motion/animations';
import { isReduced, WINDOW, windowOffset } from './pageWindow';

const DOT = 8;
/** Size of a dot’s touch area, in points. The dot is in its middle. */
const TOUCH_WIDTH = 24;
const TOUCH_HEIGHT = 44;

export interface PageIndicatorProps {
  length: number;
  selected?: number;
  setSelected?: (index: number) => void;
  /** CSS colour of the dots, and not the name of a colour in the theme. */
  color?: string;
  inactiveOpacity?: number;
  style?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
}

/** Shows which image of a gallery is visible, as a row of dots. */
export function PageIndicator({
  length,
  selected = 0,
  setSelected,
  color = 'red',
  inactiveOpacity = 0.6,
  style,
}: PageIndicatorProps) {
  const left = windowOffset(length, selected) * TOUCH_WIDTH;
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(left, { duration: 500, easing: ease }) }],
  }));

  return (
    <Animated.View
      role="tablist"
      style={[
        {
          position: 'absolute',
          bottom: 12 - (TOUCH_HEIGHT - DOT) / 2,
          alignSelf: 'center',
          width: Math.min(length, WINDOW) * TOUCH_WIDTH,
          height: TOUCH_HEIGHT,
          overflow: 'hidden',
        },
        style,
      ]}
    >
      <Animated.View style={[{ flexDirection: 'row' }, slide]}>
        {Array.from({ length }, (_, index) => (
          <Pressable
            key={index}
            role="tab"
            aria-label={`${index + 1} / ${length}`}
            aria-selected={index === selected}
            onPress={() => setSelected?.(index)}
            style={{
              width: TOUCH_WIDTH,
              height: TOUCH_HEIGHT,
              alignItems: 'center',
              justifyContent: 'center',
            }}
          >
            <View
              style={{
                width: DOT,
                height: DOT,
                borderRadius: DOT / 2,
                backgroundColor: color,
                opacity: index === selected ? 0.95 : inactiveOpacity,
                transform: [{ scale: isReduced(length, selected, index) ? 0.7 : 1 }],
              }}
            />
          </Pressable>
        ))}
      </Animated.View>
    </Animated.View>
  );
}
