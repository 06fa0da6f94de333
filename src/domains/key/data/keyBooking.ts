import { useQueryClient } from '@tanstack/react-query';
import { getCurrentUnix } from '@/core/clock';
import { latestAnswer } from '@/data/latestAnswer';
import { useGetReservation } from '@/records/reservation';
import { type ReservationRecord, reservationKey } from '@/records/reservationRecord';
import type { BookingEntry } from '@/records/rules/reservationSets';
import { useUser } from '@/session/userContext';
import { getOwnStays } from '../rules/keyHolder';
import { PERSONAL } from '../rules/keyMap';
import { useSalto } from './SaltoContextProvider';

/** Finds the guest's own house of now: of several, such as a pitch and a house booked together, the one with a lock. */
export function useFindOwnStay() {
  const { token } = useUser();
  const queryClient = useQueryClient();
  return (active: BookingEntry[]) => {
    const stays = getOwnStays(active, getCurrentUnix());
    if (stays.length < 2) return stays[0];
    const records = stays.map(({ bookingReference }) =>
      latestAnswer<ReservationRecord>(queryClient, [reservationKey, { token, bookingReference }]),
    );
    const withLock = records.findIndex(record => record?.lockType);
    // Whoever reads the answer's booking asks for its record, and looks again once that is there.
    const unknown = records.findIndex(record => !record?.type);
    return stays[withLock] ?? stays[unknown] ?? stays[0];
  };
}

/** The given booking, or else the one whose house the active key opens. */
export function useKeyBooking(bookingReference?: string) {
  const { reference } = useSalto();
  const findOwnStay = useFindOwnStay();
  const isOwn = reference === PERSONAL;
  return useGetReservation({
    bookingReference: bookingReference || (isOwn ? null : reference),
    choose: active => (isOwn && findOwnStay(active)) || active[0],
  });
}
