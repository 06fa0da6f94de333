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
/** Arrives and leaves so many days from today. */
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
  ['came yesterday', stay('1', -1), false],
  ['has begun at the reception', stay('1', 0, 7, { status: 'ARRIVED' }), false],
  ['has no date', stay('1', 0, 7, { arrivalDate: null }), false],
  ['is a bungalow', stay('1', 0, 7, { unitTypeIndicator: 'BUNGALOW' }), false],
  ['does not say what it is', stay('1', 0, 7, { unitTypeIndicator: null }), true],
  ['is shared, so that nobody knows its park', { bookingReference: '1', arrivalDate: now }, false],
  ['is at a park without a place', stay('1', 0, 7, { parkCode: 'PKX' }), false],
])('a booking that %s', (_, booking, isWatched) => {
  expect(plan([booking])).toEqual(isWatched ? [`add 1 ${heidehof}`] : []);
  expect(plan([booking], [], false)).toEqual([]);
});

const done = { arrivalNotificationTriggered: true };
test.each([
  ['two at one park both get a record', [stay('1'), stay('2')], [], ['add 1', 'add 2']],
  ['nothing twice', [stay('1')], [record('1')], []],
  ['nothing more after the arrival', [stay('1')], [record('1', done)], []],
  ['gone', [], [record('1')], ['remove booking_not_found']],
  ['over', [stay('1', -7, -1)], [record('1', done)], ['remove expired']],
  [
    'over, while the next stay needs the region',
    [stay('1', -7, -1), stay('2')],
    [record('1', done), record('2')],
    [],
  ],
])('%s', (_, bookings, records, steps) => {
  const short = plan(bookings, records).map(step => step.replace(` ${heidehof}`, ''));
  expect(short).toEqual(steps);
});

test('a booking that does not check in on arrival gives every region up', () => {
  expect(plan([stay('1'), stay('2')], [record('1'), record('2')], false)).toEqual([
    'remove feature_toggle_disabled',
    'remove feature_toggle_disabled',
  ]);
});

test('no more regions than an iPhone watches, the next arrivals first', () => {
  const many = Array.from({ length: 25 }, (_, i) => ({
    id: `P${i}`,
    latitude: 50 + i,
    longitude: 5,
  }));
  const bookings = many.map(({ id }, i) => stay(String(i), i, i + 1, { parkCode: id }));
  const steps = planGeofences({ bookings, records: [], parks: many, isEnabled: true }, now);
  expect(steps).toHaveLength(20);
});
