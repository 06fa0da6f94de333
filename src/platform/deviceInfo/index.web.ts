import { getConditions } from '../simulatedDevice';
import type { DeviceInfo } from './types';

/** A window whose shorter side has this many points counts as a tablet. */
const TABLET_SIDE = 600;

/** Every list and header asks while it is drawn, and a browser lays the page out for each answer. */
let hasTabletSize: boolean | undefined;
const forget = () => {
  hasTabletSize = undefined;
};
// Before anybody else hears of the new size, and draws by it.
addEventListener('resize', forget, { capture: true });

function readSize() {
  // Not the window's inner size: a phone's browser counts what lies beside the page, too.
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
