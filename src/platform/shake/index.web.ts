import { simulate } from '../simulatedDevice';
import type { OnShake } from './types';

const listeners = new Set<() => void>();

simulate({
  shake() {
    for (const listener of [...listeners]) listener();
  },
});

export const onShake: OnShake = listener => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
