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
  // Loads the package with `require` instead of `import`, so that TypeScript doesn’t check its
  // source files. They would fail this project’s type check.
  const appsFlyer: Kit = require('react-native-appsflyer').default;
  const stop = appsFlyer.onDeepLink(listener);
  const linkHost = setting('ATTRIBUTION_LINK_HOST');
  // Sets the host of the operator’s links. Without this, the SDK recognises only links to its
  // vendor’s hosts.
  if (linkHost) appsFlyer.setOneLinkCustomDomains([linkHost], () => {}, console.log);
  appsFlyer.initSdk(
    {
      devKey,
      isDebug: false,
      appId: iosAppId,
      onInstallConversionDataListener: false,
      onDeepLinkListener: true,
      // Longest time that the SDK waits for the guest to answer the tracking prompt of iOS, in
      // seconds.
      timeToWaitForATTUserAuthorization: 10,
    },
    () => {},
    error => console.log(error),
  );
  return stop;
};
