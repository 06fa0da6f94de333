import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { SettingName, Settings } from '../../../settings';

const config = Constants.expoConfig;
const settings = config?.extra?.settings as Settings;

export const bundleId = String(config?.extra?.bundleId ?? '');
export const version = config?.version ?? '';
export const isAndroid = Platform.OS === 'android';
export const buildNumber = settings.BUILD_NUMBER;

/**
 * Origin of the sandbox, which simulates the backend services. The sandbox also serves the web
 * build, so the page’s own origin is used there.
 */
const sandbox = Platform.OS === 'web' ? globalThis.location?.origin : settings.SANDBOX_URL;
export const inSandbox = settings.ENVIRONMENT === 'sandbox';
export const sandboxUrl = (path: string) => sandbox + path;

export function setting(name: SettingName): string {
  const value = settings[name];
  return value.startsWith('/') ? sandboxUrl(value) : value;
}
