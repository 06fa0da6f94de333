import type { BrandCode } from '@/core/brand';
import { storeLinks, storePage } from '@/core/storeLinks';

/**
 * Describes the other app that guests need at a park of another brand. If `hasOwnApp` is true, the
 * installed app hides everything about stays at this park.
 */
export interface OwnAppInfo {
  hasOwnApp: boolean;
  /** Link that opens the other brand's app, or its page in the store. */
  dynamicLink?: string;
  appName?: string;
  appIcon?: 'app-icon-tvk' | 'app-icon-orx' | 'app-icon-qzb';
}

const otherApps: Record<string, Omit<OwnAppInfo, 'hasOwnApp'>> = {
  ORX: {
    dynamicLink: `${storeLinks.orlimont.dynamicLink}/open-orx-app`,
    appName: 'Orlimont',
    appIcon: 'app-icon-orx',
  },
  QZB: {
    dynamicLink: storePage(storeLinks.quisbeck),
    appName: 'Quisbeck',
    appIcon: 'app-icon-qzb',
  },
};

const mainApp: Omit<OwnAppInfo, 'hasOwnApp'> = {
  dynamicLink: `${storeLinks.tovema.dynamicLink}/open-tvk-app`,
  appName: 'Tovema',
  appIcon: 'app-icon-tvk',
};

export function getHasOwnApp(brand: BrandCode, parkCode?: string | null): OwnAppInfo {
  if (!parkCode) return { hasOwnApp: false };
  if (brand === 'ORX') return { hasOwnApp: parkCode !== 'ORX', ...mainApp };
  return { hasOwnApp: parkCode in otherApps, ...otherApps[parkCode] };
}
