import type { ReservationRecord } from '@/records/reservationRecord';
import { useGuestType } from './guestType';

test.each<[string, boolean, ReservationRecord | undefined, string]>([
  ['a shared booking', false, { type: 'META' }, 'companion'],
  ['a shared booking, signed in', true, { type: 'META' }, 'companion'],
  ['signed out', false, { type: 'FULL' }, 'not_logged_in'],
  ['bookings that are still on their way', true, undefined, 'no_booking'],
  ['one house', true, { type: 'FULL' }, 'single_booker'],
  ['several houses', true, { type: 'FULL', combiReference: '41250010' }, 'combi_booker'],
])('%s', (_, isLoggedIn, reservation, expected) => {
  expect(useGuestType({ reservation, isLoggedIn })).toBe(expected);
});
