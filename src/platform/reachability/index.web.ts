import { getConditions, onConditions } from '../simulatedDevice';
import type { Reachability } from './types';

const online = () => navigator.onLine && getConditions().online;

export const reachability: Reachability = {
  isOnline: async () => online(),
  onChange(listener) {
    const report = () => listener(online());
    const stop = onConditions(report);
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    report();
    return () => {
      stop();
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
