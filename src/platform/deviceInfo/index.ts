import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import type { DeviceInfo } from './types';

export const deviceInfo: DeviceInfo = {
  isTablet: () => Device.deviceType === Device.DeviceType.TABLET,
  systemVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel,
  getMaxMemory: () => Device.getMaxMemoryAsync(),
  locale: () => getLocales()[0]?.languageTag ?? '',
  isTestRunner: false,
};
