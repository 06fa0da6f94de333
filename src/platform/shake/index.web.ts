import { simulate } from '../simulatedDevice';
import { listenersTo } from '../simulatedDevice/listeners';
import type { OnShake } from './types';

const listeners = listenersTo<() => void>('shake');

simulate({
  shake() {
    for (const listener of [...listeners]) listener();
  },
});

export const onShake: OnShake = listener => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
