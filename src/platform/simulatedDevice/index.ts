import { storage } from '../storage';

/**
 * State of the simulated phone, which replaces a real one in the web build. The control panel, the
 * end-to-end tests and the browser’s console change the state through `window.device`.
 */
export interface Conditions {
  online: boolean;
  /**
   * Whether the phone is a tablet, and whether it uses dark mode. `null` uses the browser’s window
   * size and colour scheme.
   */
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
  /**
   * Whether the simulated lock SDK can return a public key, and whether it can delete mobile keys.
   * Tests set these values to false to simulate errors.
   */
  publicKey: boolean;
  clearsKeys: boolean;
}

export type SimulatedPermission =
  'location' | 'backgroundLocation' | 'microphone' | 'bluetooth' | 'notifications' | 'calendar';

type Change = Partial<Omit<Conditions, 'permissions'>> & {
  permissions?: Partial<Conditions['permissions']>;
};
type Listener = (conditions: Conditions) => void;

/**
 * Storage key of the permissions. They are stored, because they have to survive a restart of the
 * app, as on a phone.
 */
const ALLOWED = 'device/permissions';

/** Coordinates in Amsterdam, the initial position of the simulated phone. */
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
    // Granted from the start, because the app requests this permission before the first screen
    // appears. A prompt would cover that screen.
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

/**
 * Creates a function that shows or hides the page, as if the guest returned to the app or left it.
 */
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
  // Rejects all requests while the simulated phone is offline. During development, JavaScript
  // modules can still be loaded, because the app on a real phone contains them.
  const isCode = (address: unknown) => __DEV__ && String(address).includes('.bundle?');
  window.fetch = (...request) =>
    conditions.online || isCode(request[0])
      ? send(...request)
      : Promise.reject(new TypeError('Failed to fetch'));
}
