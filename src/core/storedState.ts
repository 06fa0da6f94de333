import { useCallback, useRef, useState } from 'react';
import { storage } from '@/platform/storage';

/**
 * Works like `useState`, and stores the value on the device under `key`. Texts are stored
 * unchanged, and other values as JSON. `read` converts the stored text back. Setting `undefined`
 * deletes the entry.
 */
export function useStoredState<T>(key: string, read: (text: string | null) => T) {
  const [value, setValue] = useState(() => read(storage.get(key)));
  // Two changes can happen before the next render. This ref lets the second change start from the
  // result of the first one.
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

/**
 * Parses stored JSON. Returns undefined for invalid JSON, because the app must start even if a
 * stored value is damaged.
 */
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
