import type { ReservationRecord } from '@/records/reservationRecord';
import { useGuestType } from './guestType';

test.each<[string, boolean, ReservationRecord | undefined, string]>([
  ['a shared booking', false, { type: 'META' }, 'companion'],
  ['a shared booking who is signed in', true, { type: 'META' }, 'companion'],
  ['a booking who is signed out', false, { type: 'FULL' }, 'not_logged_in'],
  ['bookings that are still loading', true, undefined, 'no_booking'],
  ['one accommodation', true, { type: 'FULL' }, 'single_booker'],
  ['several accommodations', true, { type: 'FULL', combiReference: '41250010' }, 'combi_booker'],
])('returns the type of a guest with %s', (_, isLoggedIn, reservation, expected) => {
  expect(useGuestType({ reservation, isLoggedIn })).toBe(expected);
});
