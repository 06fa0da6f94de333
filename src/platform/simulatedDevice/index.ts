/**
 * The phone that the web build runs on. `window.device` drives it: by hand, from the panel beside
 * the app, from browser tests. The web halves of the adapters read it, and add their own calls to
 * it with `simulate`.
 */
export interface Conditions {
  online: boolean;
  /** null: as the browser's window says. */
  tablet: boolean | null;
  dark: boolean | null;
  bluetooth: boolean;
}

type Listener = (conditions: Conditions) => void;

let conditions: Conditions = { online: true, tablet: null, dark: null, bluetooth: true };
const listeners = new Set<Listener>();

const device: Record<string, unknown> = {
  set(change: Partial<Conditions>) {
    conditions = { ...conditions, ...change };
    for (const listener of [...listeners]) listener(conditions);
  },
  conditions: () => conditions,
};

export function simulate(calls: Record<string, unknown>) {
  Object.assign(device, calls);
}

export const getConditions = () => conditions;

export function onConditions(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

if (typeof window !== 'undefined') {
  Object.assign(window, { device });
  const send = window.fetch.bind(window);
  // Without a connection no request gets through, whatever part of the app sends it.
  window.fetch = (...request) =>
    conditions.online ? send(...request) : Promise.reject(new TypeError('Failed to fetch'));
}
