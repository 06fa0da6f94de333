import { NativeModules } from 'react-native';

/** An iPhone tells of its connection, and not whether anything answers there. */
const wifi = { type: 'wifi', isConnected: true, details: {} };

test('a connection is no reason to ask strangers whether they answer', async () => {
  const phone = {
    configure() {},
    getCurrentState: async () => wifi,
    addListener() {},
    removeListeners() {},
  };
  Object.defineProperty(NativeModules, 'RNCNetInfo', { value: phone });
  // What the library asks for, it asks for again and again.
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
