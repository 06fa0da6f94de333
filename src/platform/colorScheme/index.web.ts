import { useSyncExternalStore } from 'react';
import { getConditions, onConditions } from '../simulatedDevice';
import type { UseSystemScheme } from './types';

const browser = window.matchMedia('(prefers-color-scheme: dark)');

const subscribe = (changed: () => void) => {
  const stop = onConditions(changed);
  browser.addEventListener('change', changed);
  return () => {
    stop();
    browser.removeEventListener('change', changed);
  };
};

export const useSystemScheme: UseSystemScheme = () =>
  useSyncExternalStore(subscribe, () =>
    (getConditions().dark ?? browser.matches) ? 'dark' : 'light',
  );
