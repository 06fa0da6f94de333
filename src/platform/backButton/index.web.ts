import { simulate } from '../simulatedDevice';
import type { OnBackButton } from './types';

const listeners: (() => boolean)[] = [];

simulate({ back: () => listeners.toReversed().some(listener => listener()) });

export const onBackButton: OnBackButton = listener => {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};
