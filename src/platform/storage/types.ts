/** Key-value store of the device. All functions are synchronous and never throw. */
export interface Storage {
  get(key: string): string | null;
  /**
   * Returns false if the device can’t store the value, for example because it is full. The key then
   * keeps its old value.
   */
  set(key: string, value: string): boolean;
  remove(key: string): void;
  keys(): string[];
}

/**
 * Moves the entries that an earlier app version has stored elsewhere into this store. Call it
 * before anything is read. Returns undefined if there is nothing to move. The promise resolves to
 * false if an entry couldn’t be moved, and the next start tries again.
 */
export type OpenStorage = () => Promise<boolean> | undefined;
