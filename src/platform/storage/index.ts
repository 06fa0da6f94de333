import AsyncStorage from '@react-native-async-storage/async-storage';
import { createMMKV } from 'react-native-mmkv';
import type { OpenStorage, Storage } from './types';

const store = createMMKV({ id: 'app' });

export const storage: Storage = {
  get: key => store.getString(key) ?? null,
  set: (key, value) => store.set(key, value),
  remove: key => void store.remove(key),
  keys: () => store.getAllKeys(),
};

const MOVED_KEY = 'moved_from_earlier_store';

async function moveEarlierEntries() {
  const keys = await AsyncStorage.getAllKeys();
  await Promise.all(
    keys.map(async key => {
      // One by one: Android refuses a very long entry, and with it all that are read together.
      const value = await AsyncStorage.getItem(key).catch(() => null);
      if (value !== null && storage.get(key) === null) storage.set(key, value);
    }),
  );
  storage.set(MOVED_KEY, 'true');
  await AsyncStorage.clear();
}

export const openStorage: OpenStorage = () =>
  storage.get(MOVED_KEY) ? undefined : moveEarlierEntries().catch(() => {});
