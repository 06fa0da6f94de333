import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { SettingName, Settings } from '../../../settings';

/** Configuration of this build: settings, bundle id and version. */
const config = Constants.expoConfig;
const settings = config?.extra?.settings as Settings;

export const bundleId = String(config?.extra?.bundleId ?? '');
export const version = config?.version ?? '';
export const isAndroid = Platform.OS === 'android';
export const buildNumber = settings.BUILD_NUMBER;

/** URL of the sandbox. The web build is served by the sandbox itself. */
const sandbox = Platform.OS === 'web' ? globalThis.location?.origin : settings.SANDBOX_URL;
export const inSandbox = settings.ENVIRONMENT === 'sandbox';
export const sandboxUrl = (path: string) => sandbox + path;

export function setting(name: SettingName): string {
  const value = settings[name];
  return value.startsWith('/') ? sandboxUrl(value) : value;
}
