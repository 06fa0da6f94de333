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

/**
 * These tests run in Node without React, because the phone can start this code without any screen.
 */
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

/** Requests that the app has sent. `answers` contains the simulated response to each operation. */
let requests: { operation: string; variables: object; token: string | null }[] = [];
const answers: Record<string, unknown> = {
  refresh: { refreshToken: { accessToken: 'new', refreshToken: 'r2', expiryDate: NOW + HOUR } },
  checkinNow: { checkinNow: { success: true } },
};

/** Simulates that the phone enters or leaves a geofence. */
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

test('refreshes the access token and checks in a guest who arrives while the app is closed', async () => {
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
  ['the guest leaves the park', 'onExit', record()],
  ['the guest arrives a day early', 'onEnter', record({ arrivalDate: midnight + 24 * HOUR })],
  ['the guest arrives weeks early', 'onEnter', record({ arrivalDate: midnight + 400 * HOUR })],
  ['the geofence is unknown', 'onEnter', record({ id: 'camping-checkin|1|1' })],
] as const)('shows no notification and keeps the geofence when %s', async (_, event, known) => {
  keep(known);
  await happens(event, id);
  expect(notifications.post).not.toHaveBeenCalled();
  expect(geofenceService.remove).not.toHaveBeenCalled();
});

test.each([
  ['the guest arrives a day late', midnight - 24 * HOUR],
  ['the booking has no arrival date', 0],
])('removes the geofence without showing a notification when %s', async (_, arrivalDate) => {
  keep(record({ arrivalDate }));
  await happens('onEnter', id);
  expect(notifications.post).not.toHaveBeenCalled();
  expect(geofenceService.remove).toHaveBeenCalledTimes(1);
});

test('shows one notification when the phone reports an arrival twice, even if the check-in fails', async () => {
  keep(record());
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await Promise.all([happens('onEnter', id), happens('onEnter', id)]);
  expect(notifications.post).toHaveBeenCalledTimes(1);
  expect(events()).toContain('checkin_error');
});

test('keeps the geofence after an arrival if the guest has another booking at the same park', async () => {
  keep(record(), record({ bookingReference: '2', arrivalDate: midnight + 96 * HOUR }));
  await happens('onEnter', id);
  // The guest has left the park and comes back on the same day.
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
  ['today’s booking, even if a later one was made first', [next, today], [next, today], 'today'],
  ['today’s booking if the guest has been at the park before', [last, today], [today], 'today'],
  ['today’s booking if another one was cancelled', [stay('gone', 0), today], [today], 'today'],
  ['a booking that was moved to today', [{ ...next, bookingReference: 'today' }], [today], 'today'],
  [
    'no booking if today’s booking was moved to another day',
    [today],
    [{ ...next, bookingReference: 'today' }],
    undefined,
  ],
  [
    'no upcoming booking while the guest is already at the park',
    [next],
    [stay('house', -2), next],
    undefined,
  ],
  [
    'no booking if the reception has already checked in the guest',
    [today],
    [{ ...today, status: 'ARRIVED' }],
    undefined,
  ],
])('an arrival checks in the guest for %s', async (_, watched, bookings, expected) => {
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

test('arriving at two geofences at the same time marks both as handled, even if some stored records are damaged', async () => {
  const other = 'camping-checkin|54|11';
  keep(record(), 'chat', null, record({ id: other, bookingReference: '2' }));
  await Promise.all([happens('onEnter', id), happens('onEnter', other)]);
  expect(handled()).toEqual([true, true]);
});

test('sends feedback and shows a notification each time the phone enters or leaves a test geofence', async () => {
  const testing = 'testing|52.1|5.6';
  keep(record({ id: testing, arrivalDate: 0 }));
  await happens('onEnter', testing);
  await happens('onExit', testing);
  expect(requests.map(({ operation }) => operation)).toEqual(['postFeedback', 'postFeedback']);
  expect(notifications.post).toHaveBeenCalledTimes(2);
  expect(geofenceService.remove).not.toHaveBeenCalled();
});
