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
/** Returns a booking that starts `from` days after today and ends `to` days after today. */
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
  ['starts today', stay('1')],
  ['has no type of accommodation', stay('1', 0, 7, { unitTypeIndicator: null })],
])('adds a geofence for a booking that %s, if the check-in by geofence is on', (_, booking) => {
  expect(plan([booking])).toEqual([`add 1 ${heidehof}`]);
  expect(plan([booking], [], false)).toEqual([]);
});

test.each([
  ['started yesterday', stay('1', -1)],
  ['was checked in at the reception', stay('1', 0, 7, { status: 'ARRIVED' })],
  ['has no date', stay('1', 0, 7, { arrivalDate: null })],
  ['is for a holiday home', stay('1', 0, 7, { unitTypeIndicator: 'BUNGALOW' })],
  ['is shared and has no park', { bookingReference: '1', arrivalDate: now }],
  ['is at a park without coordinates', stay('1', 0, 7, { parkCode: 'PKX' })],
])('adds no geofence for a booking that %s', (_, booking) => {
  expect(plan([booking])).toEqual([]);
});

const done = { arrivalNotificationTriggered: true };
test.each([
  ['two new bookings at one park', ['add 1', 'add 2'], [stay('1'), stay('2')], []],
  ['a booking that already has a geofence', [], [stay('1')], [record('1')]],
  ['a booking for which the guest has arrived', [], [stay('1')], [record('1', done)]],
  ['a cancelled booking', ['remove booking_not_found'], [], [record('1')]],
  ['a past booking', ['remove expired'], [stay('1', -7, -1)], [record('1', done)]],
  [
    'a past and an upcoming booking at the same park',
    [],
    [stay('1', -7, -1), stay('2')],
    [record('1', done), record('2')],
  ],
])('for %s, the planned changes of the geofences are %j', (_, steps, bookings, records) => {
  const short = plan(bookings, records).map(step => step.replace(` ${heidehof}`, ''));
  expect(short).toEqual(steps);
});

test('removes all geofences when the check-in by geofence is switched off', () => {
  expect(plan([stay('1'), stay('2')], [record('1'), record('2')], false)).toEqual([
    'remove feature_toggle_disabled',
    'remove feature_toggle_disabled',
  ]);
});

test('adds geofences only for the first 20 bookings', () => {
  const many = Array.from({ length: 25 }, (_, i) => ({
    id: `P${i}`,
    latitude: 50 + i,
    longitude: 5,
  }));
  const bookings = many.map(({ id }, i) => stay(String(i), i, i + 1, { parkCode: id }));
  const steps = planGeofences({ bookings, records: [], parks: many, isEnabled: true }, now);
  expect(steps).toMatchObject(
    bookings.slice(0, 20).map(({ bookingReference }) => ({ type: 'add', bookingReference })),
  );
});
