import { GEOFENCES, LAUNCHED_BEFORE_KEY, SECURE_TOKEN, TOKEN_KEY } from '@/core/storageKeys';
import { geofenceService, type Transition } from '@/platform/geofence';
import { notifications } from '@/platform/notifications';
import { analytics } from '@/platform/reporting';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { TokenManager } from '@/session/tokenManager';
import { Geofence } from './geofence';
import { type GeofenceRecord, getGeofencesFromStorage } from './geofenceRecords';
import { followBookings } from './rules';

/** This file runs in plain Node, as the phone wakes the app: whatever needs React fails here. */
jest.mock('@/platform/geofence', () => ({
  geofenceService: { listen: jest.fn(), remove: jest.fn(async () => {}) },
}));
jest.mock('@/platform/notifications', () => ({ notifications: { post: jest.fn() } }));
jest.mock('@/platform/reporting', () => ({ analytics: { logEvent: jest.fn() } }));
jest.mock('@/platform/deviceInfo', () => ({ deviceInfo: { apiLevel: 34 } }));

const HOUR = 3600;
const NOW = Date.parse('2026-07-10T10:00:00Z') / 1000;
const midnight = NOW - 12 * HOUR;
const id = 'camping-checkin|52.1|5.6';

const record = (change: Partial<GeofenceRecord> = {}): GeofenceRecord => ({
  id,
  bookingReference: '1',
  radius: 500,
  arrivalDate: midnight,
  arrivalNotificationTriggered: false,
  departureNotificationTriggered: false,
  notificationTitle: 'Welcome to Heidehof',
  notificationText: 'Remember to check in.',
  ...change,
});

/** What reached the services, and their answers by operation. */
let requests: { operation: string; variables: object; token: string | null }[] = [];
const answers: Record<string, unknown> = {
  refresh: { refreshToken: { accessToken: 'new', refreshToken: 'r2', expiryDate: NOW + HOUR } },
  checkinNow: { checkinNow: { success: true } },
};

/** The phone enters the region. */
let happens: (transition: Transition, id: string) => Promise<void>;
const events = () => jest.mocked(analytics.logEvent).mock.calls.map(([name]) => name);
const handled = () =>
  getGeofencesFromStorage().map(({ arrivalNotificationTriggered }) => arrivalNotificationTriggered);

beforeEach(async () => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: NOW * 1000, doNotFake: ['setImmediate', 'nextTick'] });
  globalThis.fetch = async (_: unknown, init?: RequestInit) => {
    const { query, variables } = JSON.parse(String(init?.body));
    const operation = /(?:mutation|query) (\w+)/.exec(query)?.[1] ?? '';
    const token = new Headers(init?.headers).get('authorization');
    requests.push({ operation, variables, token });
    return { ok: true, status: 200, json: async () => ({ data: answers[operation] }) } as Response;
  };
  requests = [];
  await TokenManager.onLogout();
  storage.set(LAUNCHED_BEFORE_KEY, 'true');
  storage.set(TOKEN_KEY, 'u-bob');
  await secureStore.set(
    SECURE_TOKEN,
    JSON.stringify({ accessToken: 'old', refreshToken: 'r1', expiryDate: NOW - HOUR }),
  );
  Geofence.listenForEvents();
  happens = jest.mocked(geofenceService.listen).mock.calls[0]?.[0] as typeof happens;
});
afterEach(() => jest.useRealTimers());

const keep = (...records: unknown[]) => storage.set(GEOFENCES, JSON.stringify(records));

test('with the app closed, the stored token is renewed and the guest checked in', async () => {
  keep(record());
  await happens('onEnter', id);
  expect(requests.map(({ operation, token }) => [operation, token])).toEqual([
    ['refresh', null],
    ['checkinNow', 'Bearer new'],
  ]);
  expect(requests[1]?.variables).toEqual({ variables: { uid: 'u-bob', bookingReference: '1' } });
  expect(notifications.post).toHaveBeenCalledWith({
    title: 'Welcome to Heidehof',
    body: 'Remember to check in.',
    channelId: 'geofence',
  });
  expect(handled()).toEqual([true]);
  expect(geofenceService.remove).toHaveBeenCalledWith(id);
  expect(events()).toEqual([
    'geofence_enter',
    'checkin_begin',
    'checkin_complete',
    'geofence_remove',
  ]);
});

test.each([
  ['leaving', 'onExit', record(), 0, 0],
  ['the day after', 'onEnter', record({ arrivalDate: midnight - 24 * HOUR }), 0, 1],
  ['without a date', 'onEnter', record({ arrivalDate: 0 }), 0, 1],
  ['the day before', 'onEnter', record({ arrivalDate: midnight + 24 * HOUR }), 0, 0],
  ['weeks before', 'onEnter', record({ arrivalDate: midnight + 400 * HOUR }), 0, 0],
  ['in a region that nobody knows', 'onEnter', record({ id: 'camping-checkin|1|1' }), 0, 0],
] as const)('%s: notices and regions given up', async (_, event, known, notices, removals) => {
  keep(known);
  await happens(event, id);
  expect(notifications.post).toHaveBeenCalledTimes(notices);
  expect(geofenceService.remove).toHaveBeenCalledTimes(removals);
});

test('a check-in that fails still welcomes the guest, once', async () => {
  keep(record());
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await Promise.all([happens('onEnter', id), happens('onEnter', id)]);
  expect(notifications.post).toHaveBeenCalledTimes(1);
  expect(events()).toContain('checkin_error');
});

test('the next stay at the same park keeps its region until the guest arrives for it', async () => {
  keep(record(), record({ bookingReference: '2', arrivalDate: midnight + 96 * HOUR }));
  await happens('onEnter', id);
  // Back from the shops.
  await happens('onEnter', id);
  expect(handled()).toEqual([true, false]);
  expect(geofenceService.remove).not.toHaveBeenCalled();

  jest.setSystemTime((NOW + 96 * HOUR) * 1000);
  await happens('onEnter', id);
  expect(handled()).toEqual([true, true]);
  expect(geofenceService.remove).toHaveBeenCalledTimes(1);
});

const stay = (bookingReference: string, days: number, hour = 0) => ({
  bookingReference,
  arrivalDate: midnight + (24 * days + hour) * HOUR,
});
const last = stay('last', -365);
const today = stay('today', 0, 15);
const next = stay('next', 30);

test.each([
  ['today’s stay, booked after the next one', [next, today], [next, today], 'today'],
  ['also of a guest who has been here before', [last, today], [today], 'today'],
  ['no stay that was called off', [stay('gone', 0), today], [today], 'today'],
  ['a stay that was moved to today', [{ ...next, bookingReference: 'today' }], [today], 'today'],
  ['none that was moved away', [today], [{ ...next, bookingReference: 'today' }], undefined],
  ['no next stay during this one', [next], [stay('house', -2), next], undefined],
  ['nobody whom the reception has', [today], [{ ...today, status: 'ARRIVED' }], undefined],
])('an arrival means %s', async (_, watched, bookings, expected) => {
  const records = watched.map(each =>
    record({ ...each, arrivalNotificationTriggered: each === last }),
  );
  keep(...followBookings(records, bookings));
  await happens('onEnter', id);
  const told = jest.mocked(notifications.post).mock.calls.length;
  const checkedIn = requests.find(({ operation }) => operation === 'checkinNow')?.variables;
  expect(told > 0 ? checkedIn : undefined).toEqual(
    expected && { variables: { uid: 'u-bob', bookingReference: expected } },
  );
});

test('two parks entered at once keep both marks, an entry of another shape none', async () => {
  const other = 'camping-checkin|54|11';
  keep(record(), 'chat', null, record({ id: other, bookingReference: '2' }));
  await Promise.all([happens('onEnter', id), happens('onEnter', other)]);
  expect(handled()).toEqual([true, true]);
});

test('a test region reports every transition, and stays', async () => {
  const testing = 'testing|52.1|5.6';
  keep(record({ id: testing, arrivalDate: 0 }));
  await happens('onEnter', testing);
  await happens('onExit', testing);
  expect(requests.map(({ operation }) => operation)).toEqual(['postFeedback', 'postFeedback']);
  expect(notifications.post).toHaveBeenCalledTimes(2);
  expect(geofenceService.remove).not.toHaveBeenCalled();
});
