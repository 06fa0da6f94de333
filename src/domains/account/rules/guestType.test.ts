import type { ReservationRecord } from '@/records/reservationRecord';
import { useGuestType } from './guestType';

test.each<[string, string, boolean, ReservationRecord | undefined]>([
  ['a shared booking', 'companion', false, { type: 'META' }],
  ['a shared booking who is signed in', 'companion', true, { type: 'META' }],
  ['a booking who is signed out', 'not_logged_in', false, { type: 'FULL' }],
  ['bookings that are still loading', 'no_booking', true, undefined],
  ['one accommodation', 'single_booker', true, { type: 'FULL' }],
  ['several accommodations', 'combi_booker', true, { type: 'FULL', combiReference: '41250010' }],
])('a guest with %s has the type "%s"', (_, expected, isLoggedIn, reservation) => {
  expect(useGuestType({ reservation, isLoggedIn })).toBe(expected);
});
