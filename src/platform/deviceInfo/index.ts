import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { DeviceInfo } from './types';

export const deviceInfo: DeviceInfo = {
  isTablet: () => Device.deviceType === Device.DeviceType.TABLET,
  systemVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel,
  getMaxMemory: () => Device.getMaxMemoryAsync(),
  getUniqueId: async () =>
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : ((await Application.getIosIdForVendorAsync()) ?? ''),
  locale: () => getLocales()[0]?.languageTag ?? '',
  country: () => getLocales()[0]?.regionCode ?? '',
  isTestRunner: false,
  isEmulator: !Device.isDevice,
};
