import { NativeModules } from 'react-native';

/**
 * Connection state as iOS reports it. It lacks the field `isInternetReachable`, so the library
 * would send a request to determine the value.
 */
const wifi = { type: 'wifi', isConnected: true, details: {} };

test('sends no requests to other servers to test the connection', async () => {
  const phone = {
    configure() {},
    getCurrentState: async () => wifi,
    addListener() {},
    removeListeners() {},
  };
  Object.defineProperty(NativeModules, 'RNCNetInfo', { value: phone });
  // Fake timers keep the library from sending more requests after the test.
  jest.useFakeTimers();
  jest.unmock('@react-native-community/netinfo');
  const ask = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('no network in a test'));
  const { reachability }: typeof import('.') = require('.');

  const hear = jest.fn();
  const stop = reachability.onChange(hear);
  expect(await reachability.isOnline()).toBe(true);
  stop();
  expect(hear).toHaveBeenLastCalledWith(true);
  expect(ask).not.toHaveBeenCalled();
});
