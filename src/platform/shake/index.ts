import { Accelerometer } from 'expo-sensors';
import { createShakeDetector } from './detector';
import type { OnShake } from './types';

/** Milliseconds between two measurements. */
const INTERVAL = 80;

const listeners = new Set<() => void>();
let stop: (() => void) | undefined;

/** The sensor costs power: it runs only while somebody listens. */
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
