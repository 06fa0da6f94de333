/** The device's key-value store: texts by key, there at once. What it refuses, nobody has to catch. */
export interface Storage {
  get(key: string): string | null;
  /** False when the device refuses it, as a full one does: what was there before then stays. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
  keys(): string[];
}

/**
 * Versions before this store kept their entries elsewhere. They move at the first start; until
 * then nothing may be read. False: some could not be moved, and the next start tries again.
 * Without a promise there is nothing to wait for.
 */
export type OpenStorage = () => Promise<boolean> | undefined;
