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
    // Opens the app’s own settings on iOS, because apps can’t open the system’s settings for
    // location services there.
    Platform.OS === 'ios' ? Linking.openSettings() : enableNetworkProviderAsync(),
  getPosition: async () =>
    positionOf(
      await withTimeout(POSITION_TIMEOUT_MS, getCurrentPositionAsync({ accuracy: Accuracy.High })),
    ),
  watchPosition(metres, listener) {
    const options = {
      accuracy: Accuracy.High,
      distanceInterval: metres,
      // Keeps Android from prompting the guest to turn on location services. It would prompt again
      // after each refusal.
      mayShowUserSettingsDialog: false,
    };
    const watch = watchPositionAsync(options, position => listener(positionOf(position)));
    watch.catch(() => {});
    // Returns a function that stops watching. It first waits for `watchPositionAsync`, which may
    // not have started yet.
    return () => void watch.then(({ remove }) => remove()).catch(() => {});
  },
};
