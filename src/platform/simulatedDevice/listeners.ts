import { simulate } from '.';

const all = new Map<string, Set<unknown>>();
simulate({ heardBy: () => [...all].flatMap(([name, { size }]) => Array(size).fill(name)) });

/**
 * Creates a set of listeners that `window.device.heardBy` counts. Tests use it to find listeners
 * that nobody has removed.
 */
export function listenersTo<Listener>(name: string) {
  const listeners = new Set<Listener>();
  all.set(name, listeners);
  return listeners;
}
