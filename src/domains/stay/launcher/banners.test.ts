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

/** Signed in, on the start tab, at the stay's own park, with everything done. */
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
  ['nothing to do', {}, undefined],
  ['a refused sign-in comes before all', { ...open, isAuthorized: false }, 'UNAUTHORIZED'],
  ['and on every tab', { isAuthorized: false, tab: 'other' }, 'UNAUTHORIZED'],
  ['open tasks', open, 'CHECKLIST'],
  ['until a day after the arrival', { ...open, now: midnight + DAY }, 'CHECKLIST'],
  ['and no longer', { ...open, now: midnight + DAY + 1 }, undefined],
  ['nor of who has left again', { ...open, booking: { ...house, status: 'DEPARTED' } }, undefined],
  ['not on the other tabs', { ...open, tab: 'other' }, undefined],
  ['not for a shared booking', { ...open, ...leaving, isShared: true }, undefined],
  ['not where another app serves', { ...open, ...leaving, hasOwnApp: true }, undefined],
  ['a pitch', { booking: pitch }, 'CHECKIN'],
  ['where another app serves too', { booking: pitch, hasOwnApp: true }, 'CHECKIN'],
  ['a pitch that is not ready', { booking: pitch, accommodationReady: false }, undefined],
  ['checked in at the reception', { booking: { ...pitch, status: 'ARRIVED' } }, 'CHECKIN'],
  [
    'checked in, at the pitch',
    { booking: { ...pitch, status: 'ARRIVED' }, pitchConfirmed: true },
    undefined,
  ],
  ['the arrival was yesterday', { booking: pitch, now: noon + DAY }, undefined],
  ['other stays with tasks', { ...leaving, blockingTasksOfOthers: 1 }, 'CHECKLISTOTHER'],
  ['leaving', leaving, 'CHECKOUT'],
  ['gone', { booking: { ...leaving.booking, status: 'DEPARTED' } }, undefined],
  ['another park than the stay’s', elsewhere, 'BACKTORESERVATION'],
  ['its park has an app of its own', { ...elsewhere, hasOwnApp: true }, undefined],
  ['the second brand has one park', { ...elsewhere, isSecondBrand: true }, undefined],
  [
    'the park speaks another language',
    { tab: 'park', isLanguageAvailable: false },
    'LANGUAGENOTAVAILABLE',
  ],
  [
    'no park is selected',
    { tab: 'park', isLanguageAvailable: false, hasSelectedPark: false },
    undefined,
  ],
])('%s', (_, change, expected) => {
  expect(chooseBanner({ ...calm, ...change })).toBe(expected);
});

test.each([
  ['the same arrival', [1, 5], [1, 9], true],
  ['the same departure', [1, 9], [3, 9], true],
  ['one within the other', [3, 5], [1, 9], true],
  ['an overlap', [1, 5], [3, 9], false],
  ['one after the other', [1, 3], [3, 5], false],
  ['an unknown end', [1, null], [1, 5], false],
])('%s', (_, [arrival, departure], [otherArrival, otherDeparture], expected) => {
  const a = { arrivalDate: arrival, departureDate: departure };
  const b = { arrivalDate: otherArrival, departureDate: otherDeparture };
  expect([isSimultaneousBooking(a, b), isSimultaneousBooking(b, a)]).toEqual([expected, expected]);
});

test('the tasks of other stays matter once the current one has none', () => {
  const other = { ...house, bookingReference: 'B' };
  const shared = { ...other, bookingReference: 'C', type: 'META' } as const;
  const find = (change: Partial<Situation> = {}) =>
    getOtherStays({ ...calm, ...change }, [house, other, shared]);
  expect(find()).toEqual([other]);
  expect(find(open)).toEqual([]);
  expect(find({ now: noon + DAY })).toEqual([]);
});
