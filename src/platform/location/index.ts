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

/** Milliseconds. Indoors a phone may look for satellites without end. */
const POSITION_TIMEOUT_MS = 15_000;

const positionOf = ({ coords: { latitude, longitude, accuracy } }: LocationObject): Position => ({
  latitude,
  longitude,
  accuracy,
});

export const location: Location = {
  isEnabled: hasServicesEnabledAsync,
  requestEnable: () =>
    // An iPhone has no public way to its own switch, only to the app's page beside it.
    Platform.OS === 'ios' ? Linking.openSettings() : enableNetworkProviderAsync(),
  getPosition: async () =>
    positionOf(
      await withTimeout(POSITION_TIMEOUT_MS, getCurrentPositionAsync({ accuracy: Accuracy.High })),
    ),
  watchPosition(metres, listener) {
    const options = {
      accuracy: Accuracy.High,
      distanceInterval: metres,
      // Android would ask to turn the location on, and again each time that its question closes.
      mayShowUserSettingsDialog: false,
    };
    const watch = watchPositionAsync(options, position => listener(positionOf(position)));
    watch.catch(() => {});
    // The watch may only begin after it was given up.
    return () => void watch.then(({ remove }) => remove()).catch(() => {});
  },
};
