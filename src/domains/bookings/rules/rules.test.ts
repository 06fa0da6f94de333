import { getAmountWithCurrency } from './amount';
import { getRefusal, judgeNumber, readNumber } from './attaching';
import { getGroupedBookings } from './groupedBookings';
import { getHold } from './heldBookings';
import { findNewBooking, referencesOf } from './newBooking';
import { getNightsBadge } from './nightsBadge';
import { getHasOwnApp } from './ownApp';
import { getReservationSets } from './reservationSets';
import { getHomepageUrl, getRebookUrl } from './webPages';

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
    [shared('shared', 2, 4), shared('shared-over', -20, -18)],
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

test('a booking that somebody shared with its own booker is held both ways, also when it is over', () => {
  const own = [booking('own', 'BOOKED', 1, 3), booking('twice', 'BOOKED', 1, 3)];
  const over = booking('twice-over', 'DEPARTED', -9, -5);
  const others = [shared('shared', 1, 3), shared('twice', 1, 3), shared('twice-over', -9, -5)];
  const sets = getReservationSets([...own, over], others, now);
  expect(
    ['own', 'shared', 'twice', 'twice-over', 'unknown'].map(reference => getHold(sets, reference)),
  ).toEqual(['own', 'shared', 'both', 'both', 'own']);
});

test('only a coming stay that the lists have not shown is new, and never a shared one', () => {
  const own = [booking('first', 'BOOKED', 1, 3), booking('second', 'BOOKED', 4, 5)];
  const sets = getReservationSets(own, [shared('shared', 2, 3)], now);
  const findAfter = (...known: string[]) => findNewBooking(sets, new Set(known))?.reference;
  expect(findAfter()).toBe('first');
  expect(findAfter('first', 'shared')).toBe('second');
  expect(findAfter('first', 'second')).toBeUndefined();
  expect(findAfter(...(referencesOf(sets) as string[]))).toBeUndefined();
});

test('a number copied with blanks is the number', () => {
  expect(readNumber(' 4125 0099\u00a0123\n')).toBe('41250099123');
});

test.each([
  ['4125009', 'unfinished'],
  ['41250099', 'valid'],
  ['000123456', 'valid'],
  ['41250099123', 'valid'],
  ['00012345678', 'otherSystem'],
])('the booking number %s is %s', (reference, expected) => {
  expect(judgeNumber(reference)).toBe(expected);
});

test.each([
  ['Q400', 'processing', 'queued_reservation'],
  ['W400', 'processing', 'offline_reservation'],
  ['M400', 'notSupported', 'combi_reservation'],
  ['401', 'generic', 'profile_not_found'],
  ['403', 'otherEmail', 'email_not_matching'],
  ['404', 'notFound', 'reservation_not_found'],
  ['', 'generic', 'server_error'],
])('a booking refused with "%s"', (message, text, reason) => {
  expect(getRefusal(message)).toEqual({ text: `app.attachreservation.error.${text}`, reason });
});

test.each([
  [{ pendingPayment: 12.5 }, '€ 12,50'],
  [{ pendingPayment: -40, currency: 'DKK' }, 'DKK -40,00'],
  [{ pendingPayment: 0 }, ''],
  [undefined, ''],
])('the amount of %j', (reservation, expected) => {
  expect(getAmountWithCurrency('nl-NL', reservation).replaceAll('\u00a0', ' ')).toBe(expected);
});

test('the park decides on the page for one more stay, the running app on the source', () => {
  const text = (id: string) => `https://${id}/{0}`;
  expect(getRebookUrl(text, 'TVK', 'PKA')).toBe(
    'https://app.general.pricesAndAvailability/PKA?utm_source=Tovema-Park-App&utm_medium=app&utm_campaign=Rebook',
  );
  expect(getRebookUrl(text, 'TVK', 'ORX')).toContain('AvailabilityORX/ORX?utm_source=Tovema');
  expect(getRebookUrl(text, 'ORX', 'PKA')).toContain('Availability/PKA?utm_source=Orlimont');
  expect(getHomepageUrl(() => 'https://home', 'ORX')).toBe(
    'https://home?utm_source=Orlimont-Park-App&utm_medium=app&utm_campaign=Retention&utm_content=%2Fpark%2Freservation',
  );
});
