import { getAmountWithCurrency } from './amount';
import { getHold } from './bookingOwnership';
import { getGroupedBookings } from './groupedBookings';
import { findNewBooking, referencesOf } from './newBooking';
import { getHasOwnApp } from './ownApp';
import { getReservationSets } from './reservationSets';

const DAY = 86_400;
/** Noon at the parks on a winter day, in unix seconds. */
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

test('bookings stay active until the end of their departure day, and the current ones come first', () => {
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
    [shared('shared', 2, 4), shared('shared-over', -20, -18)],
    now,
  );
  expect(references(sets.activeBookings)).toBe('here today left-today tomorrow shared next-week');
  expect(references(sets.pastBookings)).toBe('over shared-over long-over');
  expect(references(sets.cancelledBookings)).toBe('called-off called-off-before');
});

test('groups accommodations that were booked together at the position of the first one', () => {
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
  ['TVK', 'PKA', undefined],
  ['TVK', 'ORX', 'Orlimont https://open.orlimont.example/open-orx-app'],
  ['TVK', 'QZB', 'Quisbeck https://apps.apple.com/app/id1000000006'],
  ['ORX', 'ORX', undefined],
  ['ORX', 'PKA', 'Tovema https://open.tovema.example/open-tvk-app'],
  ['ORX', '', undefined],
] as const)('in the %s app, park "%s" is served by this other app: %s', (brand, park, expected) => {
  const { hasOwnApp, appName, dynamicLink } = getHasOwnApp(brand, park);
  expect(hasOwnApp ? `${appName} ${dynamicLink}` : undefined).toBe(expected);
});

test('returns whether a booking is the guest’s own, shared or both', () => {
  const own = [booking('own', 'BOOKED', 1, 3), booking('twice', 'BOOKED', 1, 3)];
  const over = booking('twice-over', 'DEPARTED', -9, -5);
  const others = [shared('shared', 1, 3), shared('twice', 1, 3), shared('twice-over', -9, -5)];
  const sets = getReservationSets([...own, over], others, now);
  expect(
    ['own', 'shared', 'twice', 'twice-over', 'unknown'].map(reference => getHold(sets, reference)),
  ).toEqual(['own', 'shared', 'both', 'both', 'own']);
});

test.each([
  [{ pendingPayment: 12.5 }, '€ 12,50'],
  [{ pendingPayment: -40, currency: 'DKK' }, 'DKK -40,00'],
  [{ pendingPayment: 0 }, ''],
  [undefined, ''],
])('the amount in %j is shown as "%s"', (reservation, expected) => {
  expect(getAmountWithCurrency('nl-NL', reservation).replaceAll('\u00a0', ' ')).toBe(expected);
});

test('a booking is new if it is active, not shared and not known yet', () => {
  const own = [booking('first', 'BOOKED', 1, 3), booking('second', 'BOOKED', 4, 5)];
  const sets = getReservationSets(own, [shared('shared', 2, 3)], now);
  const findAfter = (...known: string[]) => findNewBooking(sets, new Set(known))?.reference;
  expect(findAfter()).toBe('first');
  expect(findAfter('first', 'shared')).toBe('second');
  // Skips the shared booking, because only the guest's own bookings count as new.
  expect(findAfter('first')).toBe('second');
  expect(findAfter('first', 'second')).toBeUndefined();
  expect(findAfter(...(referencesOf(sets) as string[]))).toBeUndefined();
});
