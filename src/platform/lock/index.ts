import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';
import type { DoorEvent, Lock } from './types';

export type { DoorEvent } from './types';

type Kit = Omit<Lock, 'listenForDoorEvents' | 'stopListeningForDoorEvents'>;

/** Native module of the lock SDK. It is undefined in builds that don’t include the SDK. */
const kit = NativeModules.RNSaltoKS as Kit | undefined;

const isIos = Platform.OS === 'ios';
const EVENT = 'openDoorEvent';
const events = (
  isIos && kit ? new NativeEventEmitter(NativeModules.RNSaltoKS) : DeviceEventEmitter
) as NativeEventEmitter<{ [EVENT]: [DoorEvent] }>;

function needKit() {
  if (kit) return kit;
  throw new Error('SaltoKS native module not available, did you forget to link the library?');
}

/**
 * Creates a function that calls the native module on iOS. On Android, the created function does
 * nothing and returns true.
 */
const onIos =
  <Answer>(ask: (kit: Kit) => Promise<Answer>) =>
  async () =>
    isIos ? ask(needKit()) : (true as Answer);

export const lock: Lock = {
  initialize: onIos(it => it.initialize()),
  hasMobileKey: async reference => (await kit?.hasMobileKey(reference)) ?? false,
  clearMobileKey: async reference => kit?.clearMobileKey(reference),
  getPublicKey: async deviceName => needKit().getPublicKey(deviceName),
  getOrFetchMobileKey: async (...key) => needKit().getOrFetchMobileKey(...key),
  openDoor: async (...key) => needKit().openDoor(...key),
  listenForDoorEvents: listener => void events.addListener(EVENT, listener),
  stopListeningForDoorEvents: () => events.removeAllListeners(EVENT),

  suppressApplePay: onIos(it => it.suppressApplePay()),
  enableApplePay: onIos(it => it.enableApplePay()),
  getSuppressionStatus: onIos(it => it.getSuppressionStatus()),
  getPassLibraryAvailable: onIos(it => it.getPassLibraryAvailable()),
  requestEnableBluetooth: async () => kit?.requestEnableBluetooth(),
};
