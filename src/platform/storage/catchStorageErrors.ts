import { crashReports } from '../reporting';
import type { Storage } from './types';

interface Store {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
}

/**
 * Wraps a store so that its functions never throw, for example when the device is full. Only the
 * first error is reported.
 */
export function catchStorageErrors(store: Store): Storage {
  let isReported = false;
  function attempt<T>(action: () => T, otherwise: T) {
    try {
      return action();
    } catch (error) {
      if (!isReported) crashReports.record(error, 'StorageError');
      isReported = true;
      return otherwise;
    }
  }
  return {
    get: key => attempt(() => store.get(key), null),
    set: (key, value) =>
      attempt(() => {
        store.set(key, value);
        return true;
      }, false),
    remove: key => attempt(() => store.remove(key), undefined),
    keys: () => attempt(() => store.keys(), []),
  };
}
