import { Accelerometer } from 'expo-sensors';
import { createShakeDetector } from './detector';
import type { OnShake } from './types';

/** Interval between two measurements, in milliseconds. */
const INTERVAL = 80;

const listeners = new Set<() => void>();
let stop: (() => void) | undefined;

/** Starts the sensor. It runs only while there are listeners, because it uses battery power. */
function start() {
  const isShake = createShakeDetector();
  Accelerometer.setUpdateInterval(INTERVAL);
  const measuring = Accelerometer.addListener(force => {
    if (isShake(force, performance.now())) for (const listener of [...listeners]) listener();
  });
  return () => measuring.remove();
}

export const onShake: OnShake = listener => {
  listeners.add(listener);
  stop ??= start();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stop?.();
    stop = undefined;
  };
};
