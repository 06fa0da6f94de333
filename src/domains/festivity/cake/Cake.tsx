import { useEffect } from 'react';
import { type ImageRequireSource, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useStateFromSharedValue } from '@/core/useStateFromSharedValue';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { fadeOut } from '@/ui/motion/fadeOut';
import { Delay } from '@/ui/screen/Delay';
import { CakeFinale } from './CakeFinale';
import { FINALE, fallOnto, getPress, OPENING, tierStarts } from './cakeMotion';
import { PuffingMascot } from './PuffingMascot';

const plate: ImageRequireSource = require('@/assets/cake/plate.svg');
/** Images of the cake's tiers, the lowest first. */
const tiers: ImageRequireSource[] = [
  require('@/assets/cake/tier-1.svg'),
  require('@/assets/cake/tier-2.svg'),
  require('@/assets/cake/tier-3.svg'),
];
/** Position of each tier’s lower edge, as a part of the image’s height. */
const feet = [0.9, 0.76, 0.54];
const PLATE_FOOT = 0.82;

const fill = { position: 'absolute', inset: 0 } as const;
const clockwork = (duration: number) => withTiming(duration, { duration, easing: Easing.linear });

interface Props {
  width: number;
  burning: SharedValue<boolean>;
}

/**
 * Shows the cake, whose tiers fall onto the plate one after the other. When the candles have gone
 * out, the mascot falls into the cake.
 */
export function Cake({ width, burning }: Props) {
  const isBurning = useStateFromSharedValue(burning, burning.get());
  // `opening` is the time since the cake was first rendered, and `finale` is the time since the
  // candles went out. Both are in milliseconds.
  const opening = useSharedValue(0);
  const finale = useSharedValue(0);
  useEffect(() => opening.set(clockwork(OPENING)), [opening]);
  useEffect(() => {
    if (!isBurning) finale.set(clockwork(FINALE));
  }, [finale, isBurning]);

  const size = 1.7 * width;
  const press = useAnimatedStyle(() => {
    const by = getPress(opening.get(), finale.get());
    return { transform: [{ scaleX: 1 + 0.6 * by }, { scaleY: 1 - by }] };
  });
  return (
    <View style={{ position: 'absolute', width, height: width }}>
      <View
        style={{
          position: 'absolute',
          left: -0.35 * width,
          top: -0.35 * width,
          width: size,
          height: size,
        }}
      >
        <Animated.View
          style={[fill, { transformOrigin: ['50%', `${100 * PLATE_FOOT}%`, 0] }, press]}
        >
          <TovemaImage
            localSource={plate}
            containerStyle={fill}
            style={{ width: size, height: size }}
          />
          {tiers.map((tier, index) => (
            <Tier key={index} picture={tier} index={index} size={size} time={opening} />
          ))}
          {!isBurning && <CakeFinale size={size} time={finale} />}
        </Animated.View>
      </View>
      {isBurning && (
        <Animated.View
          exiting={fadeOut}
          style={{
            position: 'absolute',
            left: 0.5 * width,
            top: 0.75 * width,
            transform: [{ rotate: '-8deg' }],
          }}
        >
          <Delay ms={10_000}>
            <PuffingMascot />
          </Delay>
        </Animated.View>
      )}
    </View>
  );
}

interface TierProps {
  picture: ImageRequireSource;
  index: number;
  size: number;
  time: SharedValue<number>;
}

function Tier({ picture, index, size, time }: TierProps) {
  const start = tierStarts[index] ?? 0;
  const fall = useAnimatedStyle(() => {
    const { height, hit } = fallOnto(time.get() - start);
    return {
      transform: [
        { translateY: -1.2 * size * height },
        { scaleX: 1 + 0.08 * hit },
        { scaleY: 1 - 0.15 * hit },
      ],
    };
  });
  return (
    <Animated.View
      style={[fill, { transformOrigin: ['50%', `${100 * (feet[index] ?? 1)}%`, 0] }, fall]}
    >
      <TovemaImage localSource={picture} style={{ width: size, height: size }} />
    </Animated.View>
  );
}
