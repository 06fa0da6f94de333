/** Key-value store of the device. All functions are synchronous and never throw. */
export interface Storage {
  get(key: string): string | null;
  /**
   * Returns false if the device can’t store the value, for example because it is full. The old
   * value then stays.
   */
  set(key: string, value: string): boolean;
  remove(key: string): void;
  keys(): string[];
}

/**
 * Moves the entries of old app versions into this store. Call it before anything is read. It
 * returns undefined if there is nothing to move. The promise resolves to false if an entry failed;
 * the next start then tries again.
 */
export type OpenStorage = () => Promise<boolean> | undefined;
