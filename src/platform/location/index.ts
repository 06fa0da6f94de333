import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  hasServicesEnabledAsync,
  type LocationObject,
  watchPositionAsync,
} from 'expo-location';
import { Linking, Platform } from 'react-native';
import { withTimeout } from '../withTimeout';
import type { Location, Position } from './types';

export type { Position } from './types';

/**
 * Timeout for the position, in milliseconds. Without a satellite signal, for example indoors, the
 * request may never settle.
 */
const POSITION_TIMEOUT_MS = 15_000;

const positionOf = ({ coords: { latitude, longitude, accuracy } }: LocationObject): Position => ({
  latitude,
  longitude,
  accuracy,
});

export const location: Location = {
  isEnabled: hasServicesEnabledAsync,
  requestEnable: () =>
    // Apps can’t open the iOS settings for location services. The app’s own settings are the
    // closest page.
    Platform.OS === 'ios' ? Linking.openSettings() : enableNetworkProviderAsync(),
  getPosition: async () =>
    positionOf(
      await withTimeout(POSITION_TIMEOUT_MS, getCurrentPositionAsync({ accuracy: Accuracy.High })),
    ),
  watchPosition(metres, listener) {
    const options = {
      accuracy: Accuracy.High,
      distanceInterval: metres,
      // Otherwise Android would prompt the guest to turn on location services, and prompt again
      // after each refusal.
      mayShowUserSettingsDialog: false,
    };
    const watch = watchPositionAsync(options, position => listener(positionOf(position)));
    watch.catch(() => {});
    // The watch may start after it was stopped, so stop it then.
    return () => void watch.then(({ remove }) => remove()).catch(() => {});
  },
};
