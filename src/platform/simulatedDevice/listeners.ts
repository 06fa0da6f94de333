import { simulate } from '.';

const all = new Map<string, Set<unknown>>();
simulate({ heardBy: () => [...all].flatMap(([name, { size }]) => Array(size).fill(name)) });

/**
 * Creates a set of listeners with a name. `window.device.heardBy` returns this name once for each
 * listener, so that tests can find listeners that were never removed.
 */
export function listenersTo<Listener>(name: string) {
  const listeners = new Set<Listener>();
  all.set(name, listeners);
  return listeners;
}
