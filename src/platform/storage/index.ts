import AsyncStorage from '@react-native-async-storage/async-storage';
import { createMMKV } from 'react-native-mmkv';
import { withTimeout } from '../withTimeout';
import { catchStorageErrors } from './catchStorageErrors';
import type { OpenStorage } from './types';

const store = createMMKV({ id: 'app' });

export const storage = catchStorageErrors({
  get: key => store.getString(key) ?? null,
  set: (key, value) => store.set(key, value),
  remove: key => void store.remove(key),
  keys: () => store.getAllKeys(),
});

const MOVED_KEY = 'moved_from_earlier_store';

/**
 * Timeout for moving the entries of an earlier app version, in milliseconds. The splash image stays
 * visible during that time.
 */
const MIGRATION_TIMEOUT_MS = 10_000;

async function moveEntry(key: string) {
  const value = await AsyncStorage.getItem(key);
  const isMoved = value === null || storage.get(key) !== null || storage.set(key, value);
  if (!isMoved) throw new Error(`No room for "${key}"`);
  await AsyncStorage.removeItem(key);
}

async function moveEarlierEntries() {
  // Moves each entry separately, because a single request for all entries would fail on Android if
  // one of them is very long.
  const moves = (await AsyncStorage.getAllKeys()).map(moveEntry);
  const outcomes = await Promise.allSettled(moves);
  return outcomes.every(({ status }) => status === 'fulfilled') && storage.set(MOVED_KEY, 'true');
}

let opening: Promise<boolean> | undefined;

export const openStorage: OpenStorage = () => {
  if (storage.get(MOVED_KEY)) return undefined;
  opening ??= withTimeout(MIGRATION_TIMEOUT_MS, moveEarlierEntries()).catch(() => false);
  return opening;
};
