import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { buildNumber, setting, version } from '@/platform/build';
import { remoteConfig } from '@/platform/remoteConfig';
import { getStoreVersion } from '@/platform/storeVersion';
import { storePage, thisApp } from './storeLinks';
import { buildIsSupported, readBuildNumber, versionIsGreaterThan } from './versions';

/** Whether this build may still be used. When in doubt it may. */
export function currentBuildSupported({ forLoginAndCreateAccount = false } = {}) {
  if (setting('DEMO_MODE') === 'true') return true;
  try {
    remoteConfig.fetchAndActivate().catch(() => {});
    const minimum = remoteConfig.getNumber(
      forLoginAndCreateAccount
        ? 'minimum_supported_build_version_login_create_account'
        : 'minimum_supported_build_version',
    );
    return buildIsSupported(readBuildNumber(buildNumber, Platform.OS === 'android'), minimum);
  } catch {
    return true;
  }
}

/** The store page of this app. */
export const useAppStoreLink = () => storePage(thisApp);

/** Asks the store for its latest version. */
export async function checkUpdate() {
  const latest = await getStoreVersion(thisApp);
  return {
    appUpdateAvailable: versionIsGreaterThan(latest, version),
    currentIsNewerThanStore: versionIsGreaterThan(version, latest),
  };
}

/** Both false until the store has answered. */
export function useAppUpdateAvailable() {
  const [state, setState] = useState({ appUpdateAvailable: false, currentIsNewerThanStore: false });
  useEffect(() => {
    checkUpdate().then(setState, () => {});
  }, []);
  return state;
}
