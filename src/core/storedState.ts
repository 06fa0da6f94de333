import { useCallback, useRef, useState } from 'react';
import { storage } from '@/platform/storage';

/**
 * State that lives in the store under a key: read when it is made, written with every change. As it
 * never holds less than the store does, nothing can overwrite an entry that was not read yet.
 * A text is stored as it is, everything else as JSON; undefined leaves no entry.
 */
export function useStoredState<T>(key: string, read: (text: string | null) => T) {
  const [value, setValue] = useState(() => read(storage.get(key)));
  // Changes that come one after the other, before anything is drawn, have to see each other.
  const latest = useRef(value);
  const change = useCallback(
    (next: T | ((current: T) => T)) => {
      const changed = next instanceof Function ? next(latest.current) : next;
      latest.current = changed;
      setValue(changed);
      if (changed === undefined) storage.remove(key);
      else storage.set(key, typeof changed === 'string' ? changed : JSON.stringify(changed));
    },
    [key],
  );
  return [value, change] as const;
}

/** An entry that is no JSON, or of another kind, counts as none: the app starts all the same. */
export function readJson(text: string | null): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const entriesOf = (text: string | null) => {
  const value = readJson(text);
  return Array.isArray(value) ? value : [];
};

export const isOn = (text: string | null) => text === 'true';
export const readTexts = (text: string | null): string[] =>
  entriesOf(text).filter(entry => typeof entry === 'string');
export const readList = <T extends object>(text: string | null): T[] =>
  entriesOf(text).filter(isRecord);

export function readRecord<T extends object>(text: string | null): T | undefined {
  const value = readJson(text);
  return isRecord(value) ? (value as T) : undefined;
}
