import { createMMKV } from 'react-native-mmkv';
import type { Storage } from './types';

const store = createMMKV({ id: 'app' });

export const storage: Storage = {
  get: key => store.getString(key) ?? null,
  set: (key, value) => store.set(key, value),
  remove: key => void store.remove(key),
  keys: () => store.getAllKeys(),
};
