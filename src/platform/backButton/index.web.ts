import { simulate } from '../simulatedDevice';
import { listenersTo } from '../simulatedDevice/listeners';
import type { OnBackButton } from './types';

const listeners = listenersTo<() => boolean>('back button');

const back = () => [...listeners].reverse().some(listener => listener());
simulate({ back });
/** The browser's alert and a `Modal`. */
const closesByItself = 'dialog[open], [aria-modal=true]';
// What has no such button has this key. It is heard before the fields, which keep their keys to themselves.
if (typeof window !== 'undefined') {
  window.addEventListener(
    'keydown',
    ({ key, repeat }) => {
      if (key === 'Escape' && !repeat && !document.querySelector(closesByItself)) back();
    },
    true,
  );
}

export const onBackButton: OnBackButton = listener => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
