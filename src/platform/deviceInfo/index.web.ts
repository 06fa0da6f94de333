import { getConditions } from '../simulatedDevice';
import type { DeviceInfo } from './types';

/** A window whose shorter side has this many points counts as a tablet. */
const TABLET_SIDE = 600;

export const deviceInfo: DeviceInfo = {
  isTablet() {
    // Not the window's inner size: a phone's browser counts what lies beside the page, too.
    const { clientWidth, clientHeight } = document.documentElement;
    return getConditions().tablet ?? Math.min(clientWidth, clientHeight) >= TABLET_SIDE;
  },
  systemVersion: '18.0',
  apiLevel: null,
  getMaxMemory: async () => null,
  getUniqueId: async () => 'browser',
  locale: () => navigator.language,
  country: () => new Intl.Locale(navigator.language).region ?? '',
  isTestRunner: navigator.webdriver,
  isEmulator: false,
};
