import { NativeModules, Platform } from 'react-native';
import type { Lock } from './types';

/** The operator supplies the module; a build without it holds no key. */
const kit = NativeModules.RNSaltoKS as Lock | undefined;

export const lock: Lock = {
  // Android's half needs no start.
  initialize: async () => (Platform.OS === 'ios' ? kit?.initialize() : undefined),
  requestEnableBluetooth: async () => kit?.requestEnableBluetooth(),
  hasMobileKey: async reference => (await kit?.hasMobileKey(reference)) ?? false,
  clearMobileKey: async reference => kit?.clearMobileKey(reference),
};
