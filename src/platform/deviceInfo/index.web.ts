import { getConditions } from '../simulatedDevice';
import type { DeviceInfo } from './types';

/** Smallest length of a tablet’s shorter side, in points. */
const TABLET_SIDE = 600;

/** Cached result of `readSize`, because each call makes the browser recalculate the layout. */
let hasTabletSize: boolean | undefined;
const forget = () => {
  hasTabletSize = undefined;
};
// The capture phase runs before the listeners of components, which read the new value.
addEventListener('resize', forget, { capture: true });

function readSize() {
  // `window.innerWidth` would be wrong, because mobile browsers include content that overflows the
  // page.
  const { clientWidth, clientHeight } = document.documentElement;
  return Math.min(clientWidth, clientHeight) >= TABLET_SIDE;
}

export const deviceInfo: DeviceInfo = {
  isTablet() {
    hasTabletSize ??= readSize();
    return getConditions().tablet ?? hasTabletSize;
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
