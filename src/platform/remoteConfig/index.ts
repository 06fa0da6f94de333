import { isLinked } from '../operatorServices';
import { sandboxConfig } from './sandbox';
import type { RemoteConfig } from './types';

/**
 * Loads Firebase’s remote configuration. Call this function only if `isLinked` is true, because
 * importing the library crashes builds without Firebase.
 */
function load(): RemoteConfig {
  const kit: typeof import('@react-native-firebase/remote-config') = require('@react-native-firebase/remote-config');
  const config = kit.getRemoteConfig();
  const listeners = new Set<() => void>();
  return {
    async setMinimumFetchInterval(minimumFetchIntervalMillis) {
      config.settings = { ...config.settings, minimumFetchIntervalMillis };
    },
    async setDefaults(values) {
      config.defaultConfig = values;
    },
    async fetchAndActivate() {
      if (!(await kit.fetchAndActivate(config))) return;
      for (const listener of [...listeners]) listener();
    },
    onActivated(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    getNumber: name => kit.getNumber(config, name),
    getString: name => kit.getString(config, name),
  };
}

export const remoteConfig: RemoteConfig = isLinked ? load() : sandboxConfig;
