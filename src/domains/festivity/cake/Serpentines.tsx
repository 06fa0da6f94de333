/*
 * Hangs six paper streamers in a square above the cake and lets each swing around its upper end.
 * Their loops have different durations, so the streamers do not move in step.
 */
import type { ImageRequireSource } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { useLoop } from '@/ui/motion/animations';

/**
 * Paper streamers. `x` and `length` are fractions of the drawing's width, and `swing` is the
 * duration of a swing in milliseconds.
 */
const streamers = [
  { picture: require('@/assets/cake/streamer-orange.svg'), x: 0.17, length: 0.5, swing: 2300 },
  { picture: require('@/assets/cake/streamer-blue.svg'), x: 0.25, length: 0.33, swing: 2900 },
  { picture: require('@/assets/cake/streamer-green.svg'), x: 0.35, length: 0.22, swing: 2500 },
  { picture: require('@/assets/cake/streamer-purple.svg'), x: 0.62, length: 0.2, swing: 2700 },
  { picture: require('@/assets/cake/streamer-orange.svg'), x: 0.74, length: 0.32, swing: 2400 },
  { picture: require('@/assets/cake/streamer-green.svg'), x: 0.83, length: 0.47, swing: 3100 },
];

/** Shows paper streamers that sway above the cake. */
export function Serpentines({ width }: { width: number }) {
  // All fractions in `streamers` refer to this size. With a width of 300, the square measures 420,
  // and the first streamer is 210 high, 37.8 wide and starts at 71.4 - 18.9 = 52.5 from the left.
  // The `x` values must differ, because they also serve as keys, while some pictures occur twice.
  const size = 1.4 * width;
  return (
    <Animated.View style={{ position: 'absolute', width: size, height: size }}>
      {streamers.map(streamer => (
        <Streamer key={streamer.x} {...streamer} size={size} />
      ))}
    </Animated.View>
  );
}

interface Props {
  picture: ImageRequireSource;
  x: number;
  length: number;
  swing: number;
  size: number;
}

/** Ratio of a streamer's width to its height. */
const SHAPE = 0.18;

function Streamer({ picture, x, length, swing, size }: Props) {
  const time = useLoop({ duration: swing, reverse: true });
  // Subtracting 0.5 centers the swing on the vertical: times from 0 to 1 give angles from -3.5 to
  // 3.5 degrees.
  const sway = useAnimatedStyle(() => ({
    transform: [{ rotate: `${7 * (time.get() - 0.5)}deg` }],
  }));
  const height = length * size;
  const width = SHAPE * height;
  return (
    <Animated.View
      style={[
        { position: 'absolute', left: x * size - width / 2, top: 0, transformOrigin: 'top' },
        sway,
      ]}
    >
      <TovemaImage localSource={picture} style={{ width, height }} />
    </Animated.View>
  );
}
