import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { buildNumber, setting, version } from '@/platform/build';
import { remoteConfig } from '@/platform/remoteConfig';
import { getStoreVersion } from '@/platform/storeVersion';
import { storePage, thisApp } from './storeLinks';
import { buildIsSupported, readBuildNumber, versionIsGreaterThan } from './versions';

/**
 * Returns false if the remote configuration says that this build is too old. Returns true if the
 * minimum version is unknown.
 */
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

/** Returns the URL of this app in the App Store or on Google Play. */
export const useAppStoreLink = () => storePage(thisApp);

export async function checkUpdate() {
  const latest = await getStoreVersion(thisApp);
  return {
    appUpdateAvailable: versionIsGreaterThan(latest, version),
    currentIsNewerThanStore: versionIsGreaterThan(version, latest),
  };
}

/**
 * Returns whether this version is older or newer than the one in the store. Both values are false
 * until the store has responded.
 */
export function useAppUpdateAvailable() {
  const [state, setState] = useState({ appUpdateAvailable: false, currentIsNewerThanStore: false });
  useEffect(() => {
    checkUpdate().then(setState, () => {});
  }, []);
  return state;
}
