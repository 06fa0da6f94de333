import { bundleId } from '../build';
import { catchStorageErrors } from './catchStorageErrors';
import type { OpenStorage } from './types';

// Keeps the data of the two brands apart, because their web builds have the same origin.
const prefix = `${bundleId}/`;

export const storage = catchStorageErrors({
  get: key => localStorage.getItem(prefix + key),
  set: (key, value) => localStorage.setItem(prefix + key, value),
  remove: key => localStorage.removeItem(prefix + key),
  keys: () =>
    Object.keys(localStorage)
      .filter(key => key.startsWith(prefix))
      .map(key => key.slice(prefix.length)),
});

export const openStorage: OpenStorage = () => undefined;
