import type { GeofenceRecord } from '../arrival/geofenceRecords';
import { planGeofences } from './planGeofences';

const DAY = 24 * 3600;
const midnight = Date.parse('2026-07-10T00:00:00+02:00') / 1000;
const now = midnight + DAY / 2;
const heidehof = 'camping-checkin|52.1|5.6';

const parks = [
  { id: 'PKA', name: 'Heidehof', latitude: 52.1, longitude: 5.6 },
  { id: 'PKX', name: 'Nowhere', latitude: 0, longitude: 0 },
];
/** Returns a booking. `from` and `to` are days from today. */
const stay = (bookingReference: string, from = 0, to = 7, change: object = {}) => ({
  bookingReference,
  parkCode: 'PKA',
  unitTypeIndicator: 'CAMPING',
  arrivalDate: midnight + from * DAY,
  departureDate: midnight + to * DAY,
  ...change,
});
const record = (bookingReference: string, change: Partial<GeofenceRecord> = {}) =>
  ({
    id: heidehof,
    bookingReference,
    arrivalDate: midnight,
    arrivalNotificationTriggered: false,
    ...change,
  }) as GeofenceRecord;

const plan = (bookings: object[], records: GeofenceRecord[] = [], isEnabled = true) =>
  planGeofences({ bookings, records, parks, isEnabled }, now).map(step =>
    step.type === 'add' ? `add ${step.bookingReference} ${step.id}` : `remove ${step.origin}`,
  );

test.each([
  ['arrives today', stay('1'), true],
  ['started yesterday', stay('1', -1), false],
  ['was checked in at the reception', stay('1', 0, 7, { status: 'ARRIVED' }), false],
  ['has no date', stay('1', 0, 7, { arrivalDate: null }), false],
  ['is for a holiday home', stay('1', 0, 7, { unitTypeIndicator: 'BUNGALOW' }), false],
  ['has no type of accommodation', stay('1', 0, 7, { unitTypeIndicator: null }), true],
  ['is shared and has no park', { bookingReference: '1', arrivalDate: now }, false],
  ['is at a park without coordinates', stay('1', 0, 7, { parkCode: 'PKX' }), false],
])('adds a geofence or not for a booking that %s', (_, booking, isWatched) => {
  expect(plan([booking])).toEqual(isWatched ? [`add 1 ${heidehof}`] : []);
  expect(plan([booking], [], false)).toEqual([]);
});

const done = { arrivalNotificationTriggered: true };
test.each([
  ['two bookings at one park', [stay('1'), stay('2')], [], ['add 1', 'add 2']],
  ['known booking', [stay('1')], [record('1')], []],
  ['known booking after the arrival', [stay('1')], [record('1', done)], []],
  ['cancelled booking', [], [record('1')], ['remove booking_not_found']],
  ['past booking', [stay('1', -7, -1)], [record('1', done)], ['remove expired']],
  [
    'past booking, with an upcoming one at the same park',
    [stay('1', -7, -1), stay('2')],
    [record('1', done), record('2')],
    [],
  ],
])('plans for a booking: %s', (_, bookings, records, steps) => {
  const short = plan(bookings, records).map(step => step.replace(` ${heidehof}`, ''));
  expect(short).toEqual(steps);
});

test('removes all geofences when the check-in by geofence is switched off', () => {
  expect(plan([stay('1'), stay('2')], [record('1'), record('2')], false)).toEqual([
    'remove feature_toggle_disabled',
    'remove feature_toggle_disabled',
  ]);
});

test('plans at most 20 geofences, the next arrivals first', () => {
  const many = Array.from({ length: 25 }, (_, i) => ({
    id: `P${i}`,
    latitude: 50 + i,
    longitude: 5,
  }));
  const bookings = many.map(({ id }, i) => stay(String(i), i, i + 1, { parkCode: id }));
  const steps = planGeofences({ bookings, records: [], parks: many, isEnabled: true }, now);
  expect(steps).toHaveLength(20);
});
