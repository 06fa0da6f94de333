/** The device's key-value store: texts by key, there at once. */
export interface Storage {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
}

/**
 * Versions before this store kept their entries elsewhere. They move at the first start; until
 * then nothing may be read. Without a promise there is nothing to wait for.
 */
export type OpenStorage = () => Promise<void> | undefined;
