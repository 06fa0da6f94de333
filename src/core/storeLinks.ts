import { isAndroid, setting } from '@/platform/build';
import { brand, selectFor } from './brand';
import { appLinks, web } from './web';

/** True in the staging build, which has ids and link hosts of its own. */
const staging = setting('ENVIRONMENT') === 'staging';
const suffix = staging ? '.acc' : setting('DEMO_MODE') === 'true' ? '.demo' : '';

const playStore = (id: string) => `https://play.google.com/store/apps/details?id=${id}`;
const appStore = (id: string) => `https://apps.apple.com/app/id${id}`;

export const storeLinks = {
  tovema: {
    iosAppId: staging ? '1000000011' : '1000000001',
    ios: appStore('1000000001'),
    android: playStore('com.example.tovema'),
    dynamicLink: appLinks[staging ? 'staging' : 'tovema'],
    homepageUrl: web.tovema,
    bundleId: `com.example.tovema${suffix}`,
  },
  orlimont: {
    iosAppId: '1000000002',
    ios: appStore('1000000002'),
    android: playStore('com.example.orlimont'),
    dynamicLink: appLinks.orlimont,
    homepageUrl: web.orlimont,
    bundleId: `com.example.orlimont${suffix}`,
  },
  pimmo: { ios: appStore('1000000003'), android: playStore('com.example.pimmo') },
  adventureTVK: { ios: appStore('1000000004'), android: playStore('com.example.adventure.tovema') },
  adventureORX: {
    ios: appStore('1000000005'),
    android: playStore('com.example.adventure.orlimont'),
  },
  quisbeck: { ios: appStore('1000000006'), android: playStore('com.example.quisbeck') },
} as const;

/** Ids, store pages and websites of the installed app. */
export const thisApp = selectFor<Record<keyof typeof storeLinks.tovema, string>>(brand, {
  TVK: storeLinks.tovema,
  ORX: storeLinks.orlimont,
});

export const storePage = (app: { ios: string; android: string }) =>
  isAndroid ? app.android : app.ios;
