import { setting } from '../build';
import type { AttributionResult, StartAttribution } from './types';

interface Kit {
  onDeepLink(listener: (result: AttributionResult) => void): () => void;
  initSdk(options: object, onStarted: () => void, onFailed: (error: unknown) => void): void;
}

export const startAttribution: StartAttribution = (iosAppId, listener) => {
  const devKey = setting('ATTRIBUTION_DEV_KEY');
  if (!devKey) return () => {};
  // The package ships sources in place of types, and they don't pass this project's checks.
  const appsFlyer: Kit = require('react-native-appsflyer').default;
  const stop = appsFlyer.onDeepLink(listener);
  appsFlyer.initSdk(
    {
      devKey,
      isDebug: false,
      appId: iosAppId,
      onInstallConversionDataListener: false,
      onDeepLinkListener: true,
      // Seconds in which the guest may allow tracking on iOS.
      timeToWaitForATTUserAuthorization: 10,
    },
    () => {},
    error => console.log(error),
  );
  return stop;
};
