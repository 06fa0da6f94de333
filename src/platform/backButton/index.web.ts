import { simulate } from '../simulatedDevice';
import { listenersTo } from '../simulatedDevice/listeners';
import type { OnBackButton } from './types';

const listeners = listenersTo<() => boolean>('back button');

const back = () => [...listeners].reverse().some(listener => listener());
simulate({ back });
/** CSS selector for open dialogs, which the browser or React Native already closes on Escape. */
const closesByItself = 'dialog[open], [aria-modal=true]';
// The Escape key acts as Android’s back button. The listener uses the capture phase, because text
// fields stop the event before it reaches the window.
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
