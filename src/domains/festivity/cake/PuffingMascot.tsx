/*
 * Plays a short hint in which gusts of wind, and in some brands a puffing mascot, move to one
 * shared breathing loop. After five seconds the hint fades out, and then removes itself from the
 * tree.
 */
import { useCallback, useEffect, useState } from 'react';
import type { ImageRequireSource } from 'react-native';
import Animated, {
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { useLoop } from '@/ui/motion/animations';
import { useBrand } from '@/ui/theme/ThemeProvider';
import { Mascot } from './Mascot';

const mascot: ImageRequireSource = require('@/assets/cake/mascot-puffing.svg');

const MASCOT_DURATION_MS = 5000;
const BREATH = 1000 / 0.7;

/**
 * Shows for a moment how the mascot blows at the candles. In the Orlimont app, only the wind is
 * visible.
 */
export function PuffingMascot() {
  const [isHere, setIsHere] = useState(true);
  // Must keep its identity, because the effect in Puffing depends on it. A new function would
  // start the five seconds again.
  const leave = useCallback(() => setIsHere(false), []);
  return isHere && <Puffing onGone={leave} />;
}

function Puffing({ onGone }: { onGone: () => void }) {
  const { TVK } = useBrand();
  const breath = useLoop({ duration: BREATH });
  // The wings swing between 18 and 50 degrees. The sine is equal at 0 and 1, so they do not jump
  // when the loop starts again.
  const wave = useDerivedValue(() => 34 + 16 * Math.sin(2 * Math.PI * breath.get()));
  const seen = useSharedValue(1);
  useEffect(() => {
    const leave = withTiming(0, { reduceMotion: ReduceMotion.System }, () => scheduleOnRN(onGone));
    // The delay ignores the reduced motion setting, as otherwise the hint would vanish at once.
    // Only the fade follows the setting.
    seen.set(withDelay(MASCOT_DURATION_MS, leave, ReduceMotion.Never));
  }, [seen, onGone]);
  const stay = useAnimatedStyle(() => ({ opacity: seen.get() }));
  const puff = useAnimatedStyle(() => ({
    transform: [{ scale: 1 + 0.04 * Math.sin(2 * Math.PI * breath.get()) }],
  }));
  return (
    <Animated.View style={[{ width: 180, height: 180 }, stay]}>
      <Wind breath={breath} />
      {TVK && (
        <Animated.View style={[{ position: 'absolute', left: 76, top: 2 }, puff]}>
          <Mascot picture={mascot} width={102} wave={wave} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const gusts = 'M96 84C76 80 58 66 46 44M104 68C88 62 74 46 68 22M84 98C62 100 38 88 20 66';

/** Draws the wind that blows towards the candles. */
function Wind({ breath }: { breath: SharedValue<number> }) {
  // The wind is transparent at 0 and at 1. This hides its jump from (-20, -20) back to (10, 10)
  // when a new breath begins.
  const blow = useAnimatedStyle(() => ({
    opacity: Math.sin(Math.PI * breath.get()),
    transform: [{ translateX: 10 - 30 * breath.get() }, { translateY: 10 - 30 * breath.get() }],
  }));
  return (
    <Animated.View style={[{ position: 'absolute', left: 4, top: -36 }, blow]}>
      <Svg width={112} height={108} fill="none" strokeLinecap="round">
        <Path d={gusts} stroke="#38B6F2" strokeWidth={7} />
        <Path d={gusts} stroke="#FFFFFF" strokeWidth={3.5} />
      </Svg>
    </Animated.View>
  );
}
