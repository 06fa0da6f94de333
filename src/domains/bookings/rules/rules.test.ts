import { getGroupedBookings } from './groupedBookings';
import { getNightsBadge } from './nightsBadge';
import { getHasOwnApp } from './ownApp';
import { getReservationSets } from './reservationSets';

const DAY = 86_400;
/** Noon at the parks on a winter's day. */
const now = Date.UTC(2026, 0, 14, 11) / 1000;
const today = Date.UTC(2026, 0, 13, 23) / 1000;

type Status = 'BOOKED' | 'ARRIVED' | 'DEPARTED' | 'CANCELLED' | null;

const booking = (
  bookingReference: string,
  status: Status,
  arrival: number,
  departure: number,
  combiReference: string | null = null,
) => ({
  bookingReference,
  status,
  combiReference,
  arrivalDate: today + arrival * DAY,
  departureDate: today + departure * DAY,
  parkCode: 'PKA',
  accommodationCode: '4B',
  unitCode: null,
  unitTypeIndicator: null,
});

const shared = (bookingReference: string, arrival: number, departure: number) => ({
  bookingReference,
  arrivalDate: today + arrival * DAY,
  departureDate: today + departure * DAY,
  type: 'META' as const,
});

const references = (list: { bookingReference?: string | null }[]) =>
  list.map(({ bookingReference }) => bookingReference).join(' ');

test('bookings are active until the day after their departure, in the order in which they matter', () => {
  const bookings = [
    booking('next-week', 'BOOKED', 7, 9),
    booking('left-today', 'DEPARTED', -3, 0),
    booking('tomorrow', 'BOOKED', 1, 4),
    booking('today', 'BOOKED', 0, 3),
    booking('here', 'ARRIVED', -2, 2),
    booking('over', null, -9, -1),
    booking('long-over', 'DEPARTED', -90, -80),
    booking('called-off', 'CANCELLED', 3, 5),
    booking('called-off-before', 'CANCELLED', -30, -25),
  ];
  const sets = getReservationSets(
    bookings,
    { active: [shared('shared', 2, 4)], past: [shared('shared-over', -20, -18)] },
    today,
    now,
  );
  expect(references(sets.activeBookings)).toBe('here today left-today tomorrow shared next-week');
  expect(references(sets.pastBookings)).toBe('over shared-over long-over');
  expect(references(sets.cancelledBookings)).toBe('called-off called-off-before');
});

test('accommodations that were booked together share a card in the place of the first', () => {
  const groups = getGroupedBookings([
    booking('A', 'BOOKED', 0, 3, 'X'),
    booking('B', 'BOOKED', 1, 3),
    booking('C', 'BOOKED', 2, 3, 'X'),
    booking('D', 'BOOKED', 2, 3),
  ]);
  expect(groups.map(({ partialReservations }) => references(partialReservations))).toEqual([
    'A C',
    'B',
    'D',
  ]);
});

test.each([
  ['nog\n*{0}*\n{1}', 5, { top: 'nog', count: '05', bottom: 'nights' }],
  ['*{0}*\n{1}\nto go', 12, { top: '', count: '12', bottom: 'nights\nto go' }],
])('the badge of %j', (text, nights, parts) => {
  expect(getNightsBadge(text, nights, 'nights')).toEqual(parts);
});

test.each([
  ['TVK', 'PKA', false],
  ['TVK', 'ORX', true],
  ['TVK', 'QZB', true],
  ['ORX', 'ORX', false],
  ['ORX', 'PKA', true],
  ['ORX', '', false],
] as const)('in the app of %s the park "%s" has an app of its own: %s', (brand, park, expected) => {
  expect(getHasOwnApp(brand, park).hasOwnApp).toBe(expected);
});
