import type { ReservationRecord } from '@/records/reservationRecord';
import { chooseBanner, getOtherStays, isSimultaneousBooking, type Situation } from './banners';

const noon = Date.parse('2026-07-10T10:00:00Z') / 1000;
const DAY = 24 * 3600;
const midnight = noon - 12 * 3600;

const house: ReservationRecord = {
  bookingReference: 'A',
  seamlessEnabled: true,
  status: 'BOOKED',
  arrivalDate: midnight,
  departureDate: midnight + 4 * DAY,
  lockType: 'SaltoNeo',
};
const features = (manual: boolean, checkoutNow: boolean) =>
  ({ checkIn: { manual }, checkoutNow }) as ReservationRecord['featuresEnabled'];
const pitch = { ...house, lockType: null, featuresEnabled: features(true, false) };

/**
 * Situation without a banner: a signed-in guest without open tasks is on the Start tab. The
 * selected park is that of the booking.
 */
const calm: Situation = {
  booking: house,
  isShared: false,
  hasOwnApp: false,
  blockingTasks: 0,
  blockingTasksOfOthers: 0,
  accommodationReady: true,
  pitchConfirmed: false,
  isLoggedIn: true,
  isAuthorized: true,
  tab: 'start',
  hasSelectedPark: true,
  isReservationPark: true,
  isLanguageAvailable: true,
  isSecondBrand: false,
  now: noon,
};
const open = { blockingTasks: 1 };
const leaving = { booking: { ...house, featuresEnabled: features(false, true) } };
const elsewhere = { tab: 'park', isReservationPark: false } as const;

test.each<[string, Partial<Situation>, string | undefined]>([
  ['a guest without open tasks', {}, undefined],
  [
    'an expired sign-in, which has priority over open tasks',
    { ...open, isAuthorized: false },
    'UNAUTHORIZED',
  ],
  ['an expired sign-in on another tab', { isAuthorized: false, tab: 'other' }, 'UNAUTHORIZED'],
  ['open tasks', open, 'CHECKLIST'],
  ['open tasks one day after the arrival', { ...open, now: midnight + DAY }, 'CHECKLIST'],
  [
    'open tasks more than one day after the arrival',
    { ...open, now: midnight + DAY + 1 },
    undefined,
  ],
  [
    'open tasks after the check-out',
    { ...open, booking: { ...house, status: 'DEPARTED' } },
    undefined,
  ],
  ['open tasks on another tab', { ...open, tab: 'other' }, undefined],
  ['open tasks of a shared booking', { ...open, ...leaving, isShared: true }, undefined],
  ['open tasks when the park has its own app', { ...open, ...leaving, hasOwnApp: true }, undefined],
  ['a pitch that is ready', { booking: pitch }, 'CHECKIN'],
  [
    'a pitch that is ready when the park has its own app',
    { booking: pitch, hasOwnApp: true },
    'CHECKIN',
  ],
  ['a pitch that is not ready', { booking: pitch, accommodationReady: false }, undefined],
  [
    'a guest who has checked in but not confirmed the pitch',
    { booking: { ...pitch, status: 'ARRIVED' } },
    'CHECKIN',
  ],
  [
    'a guest who has checked in and confirmed the pitch',
    { booking: { ...pitch, status: 'ARRIVED' }, pitchConfirmed: true },
    undefined,
  ],
  ['a pitch on the day after the arrival', { booking: pitch, now: noon + DAY }, undefined],
  [
    'open tasks of another booking at the same time',
    { ...leaving, blockingTasksOfOthers: 1 },
    'CHECKLISTOTHER',
  ],
  ['a guest who can check out', leaving, 'CHECKOUT'],
  [
    'a guest who has checked out',
    { booking: { ...leaving.booking, status: 'DEPARTED' } },
    undefined,
  ],
  ['another selected park than that of the booking', elsewhere, 'BACKTORESERVATION'],
  [
    'another selected park when the park of the booking has its own app',
    { ...elsewhere, hasOwnApp: true },
    undefined,
  ],
  ['another selected park in the second brand', { ...elsewhere, isSecondBrand: true }, undefined],
  [
    'a park without texts in the guest’s language',
    { tab: 'park', isLanguageAvailable: false },
    'LANGUAGENOTAVAILABLE',
  ],
  [
    'a guest who has not selected a park',
    { tab: 'park', isLanguageAvailable: false, hasSelectedPark: false },
    undefined,
  ],
])('the right banner is visible above the tab bar for %s', (_, change, expected) => {
  expect(chooseBanner({ ...calm, ...change })).toBe(expected);
});

test.each([
  ['the same arrival', [1, 5], [1, 9], true],
  ['the same departure', [1, 9], [3, 9], true],
  ['one within the other', [3, 5], [1, 9], true],
  ['an overlap', [1, 5], [3, 9], false],
  ['one after the other', [1, 3], [3, 5], false],
  ['an unknown end', [1, null], [1, 5], false],
])(
  'two bookings with %s (days %j and %j) belong to the same trip: %s',
  (_, [arrival, departure], [otherArrival, otherDeparture], expected) => {
    const a = { arrivalDate: arrival, departureDate: departure };
    const b = { arrivalDate: otherArrival, departureDate: otherDeparture };
    expect([isSimultaneousBooking(a, b), isSimultaneousBooking(b, a)]).toEqual([
      expected,
      expected,
    ]);
  },
);

test('returns the guest’s other bookings for the same trip when the current one has no open tasks', () => {
  const other = { ...house, bookingReference: 'B' };
  const shared = { ...other, bookingReference: 'C', type: 'META' } as const;
  const find = (change: Partial<Situation> = {}) =>
    getOtherStays({ ...calm, ...change }, [house, other, shared]);
  expect(find()).toEqual([other]);
  expect(find(open)).toEqual([]);
  expect(find({ now: noon + DAY })).toEqual([]);
});
