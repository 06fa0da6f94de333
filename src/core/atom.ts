import { useSyncExternalStore } from 'react';

/** Creates a value that the whole app shares and that code outside React can read and change. */
export function createAtom<T>(initial: T) {
  let value = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next: T) {
      if (Object.is(value, next)) return;
      value = next;
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

type Atom<T> = ReturnType<typeof createAtom<T>>;

export const useAtom = <T>(atom: Atom<T>) => useSyncExternalStore(atom.subscribe, atom.get);
