import { storage } from '../storage';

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
  /** Where the phone is; null while its location is switched off. */
  location: { latitude: number; longitude: number } | null;
  /** "denied": the guest was not asked yet. "blocked": the guest refused. */
  permissions: Record<SimulatedPermission, 'granted' | 'denied' | 'blocked'>;
  /** The lock's kit has a public key for this phone, and gives its mobile keys up when asked. */
  publicKey: boolean;
  clearsKeys: boolean;
}

export type SimulatedPermission =
  'location' | 'backgroundLocation' | 'microphone' | 'bluetooth' | 'notifications' | 'calendar';

type Change = Partial<Omit<Conditions, 'permissions'>> & {
  permissions?: Partial<Conditions['permissions']>;
};
type Listener = (conditions: Conditions) => void;

/** A phone remembers over a restart what its owner has allowed. */
const ALLOWED = 'device/permissions';

/** In Amsterdam. */
export const HOME = { latitude: 52.3702, longitude: 4.8952 };

let conditions: Conditions = {
  online: true,
  tablet: null,
  dark: null,
  bluetooth: true,
  location: HOME,
  permissions: {
    location: 'denied',
    backgroundLocation: 'denied',
    microphone: 'denied',
    bluetooth: 'granted',
    // A phone asks at the very first start, before there is anything to see.
    notifications: 'granted',
    calendar: 'denied',
    ...JSON.parse(storage.get(ALLOWED) ?? '{}'),
  },
  publicKey: true,
  clearsKeys: true,
};
const listeners = new Set<Listener>();

export function setConditions({ permissions, ...change }: Change) {
  conditions = {
    ...conditions,
    ...change,
    permissions: { ...conditions.permissions, ...permissions },
  };
  if (permissions) storage.set(ALLOWED, JSON.stringify(conditions.permissions));
  for (const listener of [...listeners]) listener(conditions);
}

const device: Record<string, unknown> = { set: setConditions, conditions: () => conditions };

export function simulate(calls: Record<string, unknown>) {
  Object.assign(device, calls);
}

export const getConditions = () => conditions;

export function onConditions(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The guest goes to another app or locks the phone, and comes back. */
const show = (value: DocumentVisibilityState) => () => {
  Object.defineProperty(document, 'visibilityState', { value, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
};
export const leave = show('hidden');
export const comeBack = show('visible');
simulate({ leave, comeBack });

if (typeof window !== 'undefined') {
  Object.assign(window, { device });
  const send = window.fetch.bind(window);
  // Without a connection no request gets through, whatever part of the app sends it. Its own code is
  // with it on a phone, though development fetches that too.
  const isCode = (address: unknown) => __DEV__ && String(address).includes('.bundle?');
  window.fetch = (...request) =>
    conditions.online || isCode(request[0])
      ? send(...request)
      : Promise.reject(new TypeError('Failed to fetch'));
}
