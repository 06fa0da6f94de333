import { storage } from '../storage';
import type { Lock } from './types';

/** The simulated phone keeps its keys over a restart, as a real one does. */
const entry = (reference: string | null) => `lock/${reference ?? ''}`;

export const lock: Lock = {
  initialize: async () => {},
  requestEnableBluetooth: async () => {},
  hasMobileKey: async reference => storage.get(entry(reference)) !== null,
  clearMobileKey: async reference => storage.remove(entry(reference)),
};
