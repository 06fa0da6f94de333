import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { SettingName, Settings } from '../../../settings';

/** What was written into this build: its settings, the installation's identifier, its version. */
const config = Constants.expoConfig;
const settings = config?.extra?.settings as Settings;

export const bundleId = String(config?.extra?.bundleId ?? '');
export const version = config?.version ?? '';
export const isAndroid = Platform.OS === 'android';
export const buildNumber = settings.BUILD_NUMBER;

/** In a browser the sandbox is where the app came from. */
const sandbox = Platform.OS === 'web' ? globalThis.location?.origin : settings.SANDBOX_URL;
export const inSandbox = settings.ENVIRONMENT === 'sandbox';
export const sandboxUrl = (path: string) => sandbox + path;

export function setting(name: SettingName): string {
  const value = settings[name];
  return value.startsWith('/') ? sandboxUrl(value) : value;
}
