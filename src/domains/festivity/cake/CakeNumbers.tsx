import { useEffect } from 'react';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { G, Path, Svg } from 'react-native-svg';

const WIDTH = 41;
const HEIGHT = 49;
const MOST_DIGITS = 3;

const digits = [
  'M20.5 10C29 10 31 18 31 24.5S29 39 20.5 39S10 31 10 24.5S12 10 20.5 10Z',
  'M14 16L22.5 10.5V39',
  'M10.5 17.5C11 7.5 30 7.5 30 17.5C30 25 17 30 11 38.5H31',
  'M11 13C15 7.5 29.5 8 29.5 16.5C29.5 22.5 24 24 19 24C25 24 31 26 31 32C31 41.5 15 41.5 10 35',
  'M25 39.5V10L10 30.5H32',
  'M29.5 10.5H14.5L12.5 22.5C18 18 31 19.5 31 29.5C31 41 15 41.5 10 35.5',
  'M27 10C17 13 10 21 10 29.5C10 42.5 31 42 31 30C31 20 15 19.5 11 28',
  'M10 10.5H31C25 18 20 28 18 39.5',
  'M20.5 23.5C10 23.5 10.5 10 20.5 10S31 23.5 20.5 23.5C32.5 23.5 32.5 39 20.5 39S8.5 23.5 20.5 23.5Z',
  'M14 39C24 36 31 28 31 19.5C31 6.5 10 7 10 19C10 29 26 29.5 30 21',
];
/**
 * Layers in which each digit is drawn, from the lowest to the topmost: shadow, biscuit, icing and
 * decoration.
 */
const layers = [
  { stroke: '#0B222E', strokeWidth: 15, opacity: 0.2, x: 2, y: 2.5 },
  { stroke: '#C98A52', strokeWidth: 15 },
  { stroke: '#FFFFFF', strokeWidth: 10 },
  { stroke: '#F74923', strokeWidth: 5 },
];

interface Props {
  number: number;
  cakeWidth: number;
  burning: SharedValue<boolean>;
}

/** Shows the guest's age as biscuits in front of the cake. */
export function CakeNumbers({ number, cakeWidth, burning }: Props) {
  const text = String(number);
  const width = WIDTH * text.length;
  const xToCenterNumbers = (cakeWidth - width) / 2 - 12;
  const fallValue = useSharedValue(0);

  useEffect(() => {
    fallValue.set(withDelay(1000, withTiming(0.5, { duration: 500 })));
  }, [fallValue]);
  useAnimatedReaction(
    () => burning.get(),
    (isBurning, before) => {
      if (before && !isBurning) fallValue.set(withTiming(1, { duration: 500 }));
    },
  );
  const fall = useAnimatedStyle(() => ({
    transform: [
      { translateX: xToCenterNumbers },
      { translateY: interpolate(fallValue.get(), [0, 0.5, 1], [-1000, 100, 140]) },
      { rotate: `${interpolate(fallValue.get(), [0, 0.5, 1], [0, 0, 0.2])}rad` },
    ],
  }));

  return (
    <Animated.View
      style={[
        { position: 'absolute', flexDirection: 'row', transformOrigin: [width / 2, HEIGHT / 2, 0] },
        fall,
      ]}
    >
      {[...text].slice(0, MOST_DIGITS).map((digit, index) => (
        <Svg key={index} width={WIDTH} height={HEIGHT} fill="none">
          <G strokeLinecap="round" strokeLinejoin="round">
            {layers.map(layer => (
              <Path key={layer.stroke} d={digits[Number(digit)]} {...layer} />
            ))}
          </G>
        </Svg>
      ))}
    </Animated.View>
  );
}
