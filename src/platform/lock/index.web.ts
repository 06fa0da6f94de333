import { setting } from '../build';
import { getConditions, simulate } from '../simulatedDevice';
import { listenersTo } from '../simulatedDevice/listeners';
import { storage } from '../storage';
import type { DoorEvent, Lock } from './types';

export type { DoorEvent } from './types';

/**
 * Prefix of the storage keys for the digital keys. They are stored, because they have to survive a
 * restart of the app, as on a phone.
 */
const PREFIX = 'lock/';
const entry = (reference: string | null) => PREFIX + (reference ?? '');

/**
 * Time for which the phone searches for a lock, and time that a found lock needs to respond. Both
 * are in milliseconds.
 */
const DOOR_SEARCH_TIMEOUT_MS = 20_000;
const DOOR_RESPONSE_MS = 700;

const listeners = listenersTo<(event: DoorEvent) => void>('doors');
const tell = (eventName: string, error?: string) => {
  for (const listener of [...listeners]) listener({ eventName, error });
};

/** Timer of the current attempt to open a door. Removing the listeners doesn’t stop it. */
let attempt: ReturnType<typeof setTimeout> | undefined;

function end(eventName: string, error?: string) {
  clearTimeout(attempt);
  attempt = undefined;
  tell(eventName, error);
}

/** True while the simulated phone may open Apple Pay near a lock. */
let offersToPay = true;

const timeOut = () => end('openDoorEventTimeout');

/** Simulates that the guest holds the phone to a lock. The lock responds with the given event. */
function simulateDoor(eventName: string, error?: string) {
  if (!attempt || !getConditions().bluetooth) return;
  clearTimeout(attempt);
  tell('openDoorEventFound');
  attempt = setTimeout(end, DOOR_RESPONSE_MS, eventName, error);
}

simulate({
  lock: {
    hold: () => simulateDoor('openDoorEventSuccess'),
    refuse: () => simulateDoor('openDoorEventFailed', 'Access denied'),
    wrongKey: () => simulateDoor('openDoorEventFailed', 'Invalid MKey encryption'),
    timeOut: () => attempt && timeOut(),
    state: () => ({
      trying: attempt !== undefined,
      listening: listeners.size > 0,
      offersToPay,
      keys: storage
        .keys()
        .filter(key => key.startsWith(PREFIX))
        .map(key => key.slice(PREFIX.length) || 'PERSONAL'),
    }),
  },
});

export const lock: Lock = {
  initialize: async () => {},
  hasMobileKey: async reference => storage.get(entry(reference)) !== null,
  async clearMobileKey(reference) {
    if (!getConditions().clearsKeys) throw new Error('The key is in use');
    storage.remove(entry(reference));
  },
  getPublicKey: async deviceName => (getConditions().publicKey ? `public-${deviceName}` : null),
  async getOrFetchMobileKey(userToken, generatedId, reference) {
    if (storage.get(entry(reference))) return;
    const answer = await fetch(`${setting('SALTO_BASE_URL')}/me/key?device=${generatedId}`, {
      headers: { authorization: `Bearer ${userToken}` },
    });
    if (!answer.ok) throw new Error('There is no key for this phone');
    storage.set(entry(reference), generatedId);
  },
  async openDoor(_, generatedId, __, reference) {
    if (attempt) return tell('openDoorEventAlreadyRunning');
    if (storage.get(entry(reference)) !== generatedId) return tell('openDoorEventFailed', 'No key');
    attempt = setTimeout(timeOut, DOOR_SEARCH_TIMEOUT_MS);
  },
  listenForDoorEvents: listener => void listeners.add(listener),
  stopListeningForDoorEvents: () => listeners.clear(),

  async suppressApplePay() {
    offersToPay = false;
  },
  async enableApplePay() {
    offersToPay = true;
  },
  getSuppressionStatus: async () => true,
  getPassLibraryAvailable: async () => true,
  requestEnableBluetooth: async () => {},
};
