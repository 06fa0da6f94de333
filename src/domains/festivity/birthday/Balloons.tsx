import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector, useManualGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  FadeIn,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import { vibrate } from '@/core/vibrate';
import { useText } from '@/i18n/texts';
import { ParticleGroup } from '@/ui/effects/confetti/ParticleGroup';
import type { ParticleConfig } from '@/ui/effects/confetti/particle';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useSound } from '../data/sounds';
import { BALLOON_AMOUNT, createBalloons, placeBalloon } from '../rules/balloons';
import { Balloon, INVITATION, type Pop } from './Balloon';

const appear = FadeIn.duration(1000);
const pops = ['popA', 'popB', 'popC'].map(sound => ({ sound, volume: 0.5 }));
const applause = [
  { sound: 'cheering', volume: 0.2, delay: 500 },
  { sound: 'congrats', volume: 0.5, delay: 2500 },
];

const nearly = (value: number) => ({ value, deviationPercentage: 0.2 });
const confettiOf = ({ x, y, colors }: Pop): ParticleConfig => ({
  amountOfParticles: 5,
  origin: { x, y, xDeviation: 1, yDeviation: 0.2 },
  size: { min: 4, max: 8 },
  angle: { value: 90, deviationPercentage: 40 },
  flyTravel: { min: 20, max: 100 },
  fallTravel: { min: 20, max: 200 },
  flyDuration: nearly(500),
  fallDuration: nearly(2000),
  fadeDuration: nearly(1500),
  colors: [...colors],
  delay: { min: 0, max: 0 },
  useHaptics: false,
});

/** Shows sixteen balloons on the whole screen. Calls `onEnd` when all have popped. */
export function Balloons({ onEnd }: { onEnd: () => void }) {
  const { width, height, insets } = useScreenSize();
  const { logEvent } = useMetrics();
  const { play } = useSound();
  const [balloons] = useState(createBalloons);
  const [bursts, setBursts] = useState<Pop[]>([]);
  const poppedBalloons = useSharedValue(0);
  const pressedCoordinate = useSharedValue({ x: 0, y: 0 });

  useEffect(() => {
    logEvent('BirthdayCurrentStep', { step: 2, screen_name: 'Balloons' });
  }, [logEvent]);

  const touch = useManualGesture({
    onTouchesDown({ changedTouches }) {
      for (const { x, y } of changedTouches) pressedCoordinate.set({ x, y });
    },
  });
  const veil = useAnimatedStyle(() => ({
    opacity: withTiming(0.9 - poppedBalloons.get() / BALLOON_AMOUNT, { duration: 300 }),
  }));

  const pop = (balloon: Pop, isLast: boolean) => {
    setBursts(current => [...current, balloon]);
    play({ sounds: pops, chooseRandom: true });
    vibrate();
    if (!isLast) return;
    play({ sounds: applause });
    onEnd();
  };

  return (
    <GestureDetector gesture={touch}>
      <Animated.View
        entering={appear}
        testID="balloons"
        style={{ position: 'absolute', top: 0, left: 0, width, height, zIndex: 1000 }}
      >
        <Animated.View
          style={[{ position: 'absolute', inset: 0, backgroundColor: 'black' }, veil]}
        />
        <Invitation />
        <View style={{ position: 'absolute', inset: 0, pointerEvents: 'none' }}>
          {balloons.map(balloon => (
            <Balloon
              key={balloon.index}
              {...placeBalloon(balloon, { width, height, top: insets.top })}
              screenHeight={height}
              gradientColors={balloon.colors}
              pressedCoordinate={pressedCoordinate}
              poppedBalloons={poppedBalloons}
              index={balloon.index}
              onPop={pop}
            />
          ))}
          {bursts.map(burst => (
            <BalloonParticles
              key={burst.index}
              burst={burst}
              onFinished={() => setBursts(current => current.filter(other => other !== burst))}
            />
          ))}
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

function BalloonParticles({ burst, onFinished }: { burst: Pop; onFinished: () => void }) {
  const [config] = useState(() => confettiOf(burst));
  return <ParticleGroup config={config} onFinished={onFinished} />;
}

const leave = {
  duration: 500,
  easing: Easing.bezier(0.42, 0, 1, 1),
  reduceMotion: ReduceMotion.System,
};

/** Shows the text "Pop all the balloons!", which disappears after a moment. */
function Invitation() {
  const text = useText();
  const gone = useSharedValue(0);
  useEffect(() => {
    // The delay also applies if the guest prefers reduced motion, because the guest needs time to
    // read the text.
    gone.set(withDelay(INVITATION, withTiming(1, leave), ReduceMotion.Never));
  }, [gone]);
  const motion = useAnimatedStyle(() => ({
    opacity: 1 - gone.get(),
    transform: [{ translateY: -100 * gone.get() }],
  }));
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          inset: 0,
          alignItems: 'center',
          justifyContent: 'center',
          pointerEvents: 'none',
        },
        motion,
      ]}
    >
      <Text center style={{ color: 'white' }}>
        {text('app.festivities.birthday.ballooning.text')}
      </Text>
      <Text type="title" size="xl" bold center style={{ color: 'white' }}>
        {text('app.festivities.birthday.ballooning.title')}
      </Text>
    </Animated.View>
  );
}
