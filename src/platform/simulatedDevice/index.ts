import { storage } from '../storage';

/**
 * State of the simulated phone, on which the web build runs. The web implementations of the
 * adapters read it. The control panel, the end-to-end tests and the browser’s console change it
 * through `window.device`.
 */
export interface Conditions {
  online: boolean;
  /** `null` uses the browser’s window size or colour scheme. */
  tablet: boolean | null;
  dark: boolean | null;
  bluetooth: boolean;
  /** Position of the phone, or null while location services are off. */
  location: { latitude: number; longitude: number } | null;
  /**
   * "denied" means that the app may still prompt for the permission. "blocked" means that the guest
   * has refused it.
   */
  permissions: Record<SimulatedPermission, 'granted' | 'denied' | 'blocked'>;
  /** Whether the lock SDK can return a public key, and whether it can delete mobile keys. */
  publicKey: boolean;
  clearsKeys: boolean;
}

export type SimulatedPermission =
  'location' | 'backgroundLocation' | 'microphone' | 'bluetooth' | 'notifications' | 'calendar';

type Change = Partial<Omit<Conditions, 'permissions'>> & {
  permissions?: Partial<Conditions['permissions']>;
};
type Listener = (conditions: Conditions) => void;

/** Storage key of the permissions. As on a phone, they survive a restart of the app. */
const ALLOWED = 'device/permissions';

/** Coordinates in Amsterdam, where the simulated phone is at first. */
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
    // Granted from the start, because a real phone prompts for it before the first screen appears.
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

/** Simulates that the guest leaves the app, or returns to it. */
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
  // Rejects all requests while the simulated phone is offline. Requests for JavaScript modules
  // still pass during development, because a real phone has them installed.
  const isCode = (address: unknown) => __DEV__ && String(address).includes('.bundle?');
  window.fetch = (...request) =>
    conditions.online || isCode(request[0])
      ? send(...request)
      : Promise.reject(new TypeError('Failed to fetch'));
}
