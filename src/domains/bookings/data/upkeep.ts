import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useAppState } from '@/core/useAppState';
import { useToday } from '@/i18n/dates/today';
import { remoteConfig } from '@/platform/remoteConfig';
import { useMetaReservation } from '@/records/MetaReservationProvider';
import { useGetReservation } from '@/records/reservation';
import { reservationKey as key } from '@/records/reservationRecord';
import { useGetReservations } from '@/records/reservations';
import { getHold } from '@/records/rules/heldBookings';
import { useNewBookings } from './useNewBookings';

/** What follows from the guest's bookings, once for the whole app. */
export function useBookingUpkeep() {
  useExtendedStay();
  useNewBookings();
  // How long a booking stays fresh is the operator's to say.
  useAppState({ onForeground: () => void remoteConfig.fetchAndActivate().catch(() => {}) });
}

/** Seconds after its end for which a shared stay may turn out to be longer. */
const WEEK = 7 * 86_400;

/** A shared stay may be extended on its last day. Its guest learns of it by the key alone. */
function useExtendedStay() {
  const today = useToday();
  const { metaReservations } = useMetaReservation();
  const ended = metaReservations.findLast(
    ({ departureDate }) => departureDate < today && departureDate > today - WEEK,
  );
  // Whoever reads a booking has it asked for.
  useGetReservation({ bookingReference: ended?.bookingReference });
}

/** Somebody may share a key with the booking's own guest, who needs no shared booking. */
export function useNoDoubledBookings() {
  const { data: bookings } = useGetReservations();
  const { metaReservations, removeMetaReservation } = useMetaReservation();
  const queryClient = useQueryClient();
  const drop = useEffectEvent((bookingReference: string) => {
    removeMetaReservation(bookingReference);
    // What was known of the shared one is only a part of it.
    void queryClient.invalidateQueries({ queryKey: [key, { bookingReference }] });
  });
  useEffect(() => {
    if (!bookings) return;
    for (const { bookingReference } of metaReservations) {
      if (getHold(bookings, bookingReference) === 'both') drop(bookingReference);
    }
  }, [bookings, metaReservations]);
}
