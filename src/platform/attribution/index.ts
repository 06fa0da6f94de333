import { setting } from '../build';
import type { AttributionResult, StartAttribution } from './types';

interface Kit {
  setOneLinkCustomDomains(
    hosts: string[],
    onSet: () => void,
    onFailed: (error: unknown) => void,
  ): void;
  onDeepLink(listener: (result: AttributionResult) => void): () => void;
  initSdk(options: object, onStarted: () => void, onFailed: (error: unknown) => void): void;
}

export const startAttribution: StartAttribution = (iosAppId, listener) => {
  const devKey = setting('ATTRIBUTION_DEV_KEY');
  if (!devKey) return () => {};
  // `require` hides the package’s types, because they are source files that fail this project’s
  // type check.
  const appsFlyer: Kit = require('react-native-appsflyer').default;
  const stop = appsFlyer.onDeepLink(listener);
  const linkHost = setting('ATTRIBUTION_LINK_HOST');
  // The SDK recognises only links on its vendor's hosts and on those that are set here.
  if (linkHost) appsFlyer.setOneLinkCustomDomains([linkHost], () => {}, console.log);
  appsFlyer.initSdk(
    {
      devKey,
      isDebug: false,
      appId: iosAppId,
      onInstallConversionDataListener: false,
      onDeepLinkListener: true,
      // Time for the guest to answer the tracking prompt of iOS, in seconds.
      timeToWaitForATTUserAuthorization: 10,
    },
    () => {},
    error => console.log(error),
  );
  return stop;
};
