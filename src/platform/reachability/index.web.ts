import { getConditions, onConditions } from '../simulatedDevice';
import { listenersTo } from '../simulatedDevice/listeners';
import type { Reachability } from './types';

const online = () => navigator.onLine && getConditions().online;

const listeners = listenersTo('connection');

export const reachability: Reachability = {
  isOnline: async () => online(),
  onChange(listener) {
    const report = () => listener(online());
    listeners.add(report);
    const stop = onConditions(report);
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    report();
    return () => {
      listeners.delete(report);
      stop();
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
