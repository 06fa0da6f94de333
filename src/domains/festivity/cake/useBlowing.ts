import { useEffect, useState } from 'react';
import {
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useAppState } from '@/core/useAppState';
import { useStateFromSharedValue } from '@/core/useStateFromSharedValue';
import { usePermissions } from '@/domains/device';
import { isAndroid } from '@/platform/build';
import { listen } from '@/platform/microphone';
import { CANDLE_FALL_DELAY } from './candleMotion';
import { BLOW_THRESHOLD, calculateDecibels, getBlowIntensity, runBar } from './game';

const phone = isAndroid ? 'android' : 'ios';
/** Volume while the microphone is off, in decibels. Measured volumes go up to about 90 decibels. */
const SILENCE = -1;
/**
 * Options for animations that also run if the guest prefers reduced motion, because the game
 * depends on them.
 */
const always = { reduceMotion: ReduceMotion.Never };

/**
 * Returns the state of the game. The candles go out after the guest has blown or tapped for long
 * enough.
 */
export function useBlowing() {
  const currentMetering = useSharedValue(SILENCE);
  const blowIntensity = useDerivedValue(() => getBlowIntensity(currentMetering.get(), phone));
  const tapVelocity = useSharedValue(0);
  const blowProgress = useSharedValue(0);
  const burning = useSharedValue(true);
  const isBurning = useStateFromSharedValue(burning, true);
  /**
   * Opacity of the progress bar, which fades in when the candles fall onto the cake. Blowing has no
   * effect until the bar is completely visible.
   */
  const appear = useSharedValue(0);
  useEffect(() => {
    const open = withTiming(1, { duration: 500, ...always });
    appear.set(withDelay(CANDLE_FALL_DELAY, open, always.reduceMotion));
  }, [appear]);

  useAnimatedReaction(
    () => {
      const strength = Math.max(blowIntensity.get(), tapVelocity.get());
      return appear.get() === 1 && strength >= BLOW_THRESHOLD;
    },
    (isBlowing, before) => {
      if (isBlowing === (before ?? false) || !burning.get()) return;
      const { to, duration } = runBar(blowProgress.get(), isBlowing);
      blowProgress.set(
        withTiming(to, { duration, ...always }, isThere => {
          if (isThere && isBlowing) burning.set(false);
        }),
      );
    },
  );

  const hasMicrophone = useMicrophone(isBurning, currentMetering);
  return {
    blowIntensity,
    blowProgress,
    burning,
    isBurning,
    appear,
    hasMicrophone,
    /** Handles a tap as a short breath. Quick taps add up to a long one. */
    tap() {
      tapVelocity.set(1);
      tapVelocity.set(
        withDelay(300, withTiming(0, { duration: 300, ...always }), always.reduceMotion),
      );
    },
  };
}

/**
 * Measures the volume while `isNeeded` is true and the app is open. Returns whether the guest has
 * allowed the microphone. The microphone stays off until the candles fall, because iOS wouldn't
 * play the sound of the falling cake while the microphone is on.
 */
function useMicrophone(isNeeded: boolean, level: SharedValue<number>) {
  const { getMicrophonePermission } = usePermissions();
  const [isGranted, setGranted] = useState(false);
  const [isTime, setTime] = useState(false);
  const [isHere, setHere] = useState(true);
  useAppState({ onForeground: () => setHere(true), onBackground: () => setHere(false) });

  useEffect(() => {
    const timer = setTimeout(() => setTime(true), CANDLE_FALL_DELAY);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (isHere) void getMicrophonePermission().then(setGranted);
  }, [getMicrophonePermission, isHere]);

  useEffect(() => {
    if (!isNeeded || !isGranted || !isTime || !isHere) return;
    const stop = listen(samples => {
      if (samples.length > 0) level.set(calculateDecibels(samples));
    });
    return () => {
      stop();
      level.set(SILENCE);
    };
  }, [isNeeded, isGranted, isTime, isHere, level]);
  return isGranted;
}
