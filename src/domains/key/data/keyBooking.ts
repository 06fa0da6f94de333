import { getCurrentUnix } from '@/app/core/clock';
import { useGetReservation } from '@/app/records/reservation';
import { getOwnStay } from '../rules/keyHolder';
import { PERSONAL } from '../rules/keyMap';
import { useSalto } from './keyStore';

/** The given booking, or else the one whose house the active key opens. */
export function useKeyBooking(bookingReference?: string) {
  const { reference } = useSalto();
  const isOwn = reference === PERSONAL;
  return useGetReservation({
    bookingReference: bookingReference || (isOwn ? null : reference),
    // One key opens all the guest's own houses.
    choose: active => (isOwn && getOwnStay(active, getCurrentUnix())) || active[0],
  });
}
