import { type ImageRequireSource, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { ParticleGroup } from '@/ui/effects/confetti/ParticleGroup';
import type { ParticleConfig } from '@/ui/effects/confetti/particle';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { Delay } from '@/ui/screen/Delay';
import { useBrand } from '@/ui/theme/ThemeProvider';
import { birthdayColors } from '../rules/birthdayColors';
import { DROP_IN, fallOnto, getWave, startOfDrop, wobble } from './cakeMotion';
import { Mascot } from './Mascot';

const mascot: ImageRequireSource = require('@/assets/cake/mascot.svg');
const cherry: ImageRequireSource = require('@/assets/cake/cherry.svg');
const splash: ImageRequireSource = require('@/assets/cake/splash.svg');

/**
 * Vertical positions in the cake’s image, as parts of its height: the centre of the cake’s top, and
 * the line below which the cream hides the mascot.
 */
const TOP = 0.344;
const EDGE = 0.385;
const MASCOT_WIDTH = 0.43;

const exactly = (value: number) => ({ min: value, max: value });
const burst = {
  angle: { value: 90, deviationPercentage: 75 },
  delay: exactly(0),
  useHaptics: false,
};
const cream: Omit<ParticleConfig, 'origin'> = {
  ...burst,
  amountOfParticles: 12,
  colors: ['#FFFFFF', '#FFF6E6', '#F49DB0', '#F2708B'],
  size: { min: 3, max: 8 },
  flyTravel: { min: 40, max: 150 },
  fallTravel: { min: 120, max: 260 },
  flyDuration: exactly(450),
  fallDuration: exactly(700),
  fadeDuration: exactly(700),
};
const paper: Omit<ParticleConfig, 'origin'> = {
  ...burst,
  amountOfParticles: 30,
  colors: birthdayColors,
  size: { min: 4, max: 9 },
  flyTravel: { min: 90, max: 300 },
  fallTravel: { min: 120, max: 420 },
  flyDuration: { min: 600, max: 900 },
  fallDuration: { min: 2000, max: 3200 },
  fadeDuration: { min: 2000, max: 3000 },
};

/**
 * Lets the mascot fall into the cake, so that cream and confetti fly around. In the Orlimont app, a
 * cherry falls instead of the mascot.
 */
export function CakeFinale({ size, time }: { size: number; time: SharedValue<number> }) {
  const { TVK } = useBrand();
  const wave = useDerivedValue(() => getWave(time.get()));
  const width = MASCOT_WIDTH * size;
  const room = 2 * size;
  const fall = useAnimatedStyle(() => {
    const { height, hit } = fallOnto(time.get() - startOfDrop);
    return { transform: [{ translateY: 0.12 * size * hit - room * height }] };
  });
  const ring = useAnimatedStyle(() => {
    const since = time.get() - DROP_IN;
    const grown = Math.min(1, Math.max(0, since / 80));
    return { transform: [{ scale: grown * (1 + 0.25 * wobble(since)) }] };
  });
  const origin = { x: size / 2, y: TOP * size };

  return (
    <View style={{ position: 'absolute', inset: 0, pointerEvents: 'none' }}>
      <View
        style={{
          position: 'absolute',
          left: 0,
          right: 0,
          top: EDGE * size - room,
          height: room,
          alignItems: 'center',
          justifyContent: 'flex-end',
          overflow: 'hidden',
        }}
      >
        <Animated.View style={[{ marginBottom: -0.27 * width }, fall]}>
          {TVK ? (
            <Mascot picture={mascot} width={width} wave={wave} />
          ) : (
            <TovemaImage localSource={cherry} style={{ width, height: 1.2 * width }} />
          )}
        </Animated.View>
      </View>
      <Animated.View
        style={[
          { position: 'absolute', inset: 0, transformOrigin: ['50%', `${100 * TOP}%`, 0] },
          ring,
        ]}
      >
        <TovemaImage localSource={splash} style={{ width: size, height: size }} />
      </Animated.View>
      <Delay ms={DROP_IN} fadeIn={false}>
        <View style={{ position: 'absolute', inset: 0 }}>
          <ParticleGroup config={{ ...cream, origin }} />
          <ParticleGroup config={{ ...paper, origin }} />
        </View>
      </Delay>
    </View>
  );
}
