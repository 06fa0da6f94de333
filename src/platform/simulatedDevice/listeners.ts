import { simulate } from '.';

const all = new Map<string, Set<unknown>>();
simulate({ heardBy: () => [...all].flatMap(([name, { size }]) => Array(size).fill(name)) });

/** Those who listen to one thing. The phone knows of each: once the app is gone, nobody may be left. */
export function listenersTo<Listener>(name: string) {
  const listeners = new Set<Listener>();
  all.set(name, listeners);
  return listeners;
}
