import { simulate } from '../simulatedDevice';
import type { OnBackButton } from './types';

const listeners: (() => boolean)[] = [];

const back = () => listeners.toReversed().some(listener => listener());
simulate({ back });
// What has no such button has this key.
if (typeof window !== 'undefined') {
  window.addEventListener('keydown', ({ key }) => key === 'Escape' && back());
}

export const onBackButton: OnBackButton = listener => {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};
