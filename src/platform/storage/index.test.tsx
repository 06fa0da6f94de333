import type AsyncStorage from '@react-native-async-storage/async-storage';

/** Simulates a phone on which an earlier version of the app has stored these entries. */
function phone(entries: Record<string, string>) {
  jest.resetModules();
  const earlier: typeof AsyncStorage = require('@react-native-async-storage/async-storage');
  const { storage, openStorage }: typeof import('.') = require('.');
  const ready = earlier.clear().then(() => earlier.multiSet(Object.entries(entries)));
  return { earlier, storage, open: () => ready.then(openStorage) };
}

test('moves the entries of an earlier app version to the new store only once', async () => {
  const { earlier, storage, open } = phone({ token: 'u-anna', onboarded: 'true' });
  storage.set('onboarded', 'false');
  expect(await open()).toBe(true);
  expect([storage.get('token'), storage.get('onboarded')]).toEqual(['u-anna', 'false']);
  expect(await earlier.getAllKeys()).toEqual([]);
  expect(await open()).toBeUndefined();
});

test('moves all other entries to the new store when one of them can’t be read', async () => {
  const { earlier, storage, open } = phone({ token: 'u-anna', cache: 'very long' });
  jest.mocked(earlier.getItem).mockImplementation(async key => {
    if (key === 'cache') throw new Error('row too big');
    return 'u-anna';
  });
  expect(await open()).toBe(false);
  expect(storage.get('token')).toBe('u-anna');
  expect(await earlier.getAllKeys()).toEqual(['cache']);
});

test('the app can start even if the earlier store never responds', async () => {
  const { earlier, open } = phone({});
  jest.spyOn(earlier, 'getAllKeys').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();
  const opening = open();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await opening).toBe(false);
  jest.useRealTimers();
});

test('reports only the first error when the device is full', async () => {
  jest.resetModules();
  const { crashReports } = require('../reporting');
  const report = jest.spyOn(crashReports, 'record').mockImplementation(() => {});
  const {
    catchStorageErrors,
  }: typeof import('./catchStorageErrors') = require('./catchStorageErrors');
  const full = () => {
    throw new Error('full');
  };
  const storage = catchStorageErrors({ get: () => 'before', set: full, remove: full, keys: full });
  expect([storage.set('a', 'b'), storage.set('a', 'c')]).toEqual([false, false]);
  storage.remove('a');
  expect([storage.get('a'), storage.keys()]).toEqual(['before', []]);
  expect(report).toHaveBeenCalledTimes(1);
});
