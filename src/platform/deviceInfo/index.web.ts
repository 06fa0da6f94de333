import { getConditions } from '../simulatedDevice';
import type { DeviceInfo } from './types';

/** Minimum length of a tablet’s shorter side, in points. */
const TABLET_SIDE = 600;

/**
 * Cached result of `readSize`, because each call of `readSize` makes the browser recalculate the
 * layout.
 */
let hasTabletSize: boolean | undefined;
const forget = () => {
  hasTabletSize = undefined;
};
// Deletes the cached result when the window is resized. The capture phase makes this run before the
// listeners of components, which then read the new size.
addEventListener('resize', forget, { capture: true });

function readSize() {
  // `window.innerWidth` would be wrong, because on mobile browsers it grows when the page’s content
  // is too wide.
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
