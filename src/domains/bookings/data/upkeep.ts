import { type Query, useQueryClient } from '@tanstack/react-query';
import { useContext, useEffect, useEffectEvent } from 'react';
import { brand } from '@/app/core/brand';
import { useAppState } from '@/app/core/useAppState';
import { useUser } from '@/app/session/userContext';
import { remoteConfig } from '@/platform/remoteConfig';
import { getHold } from '../rules/heldBookings';
import { getHasOwnApp } from '../rules/ownApp';
import type { ReservationSets } from '../rules/reservationSets';
import { reservationKey as key, type ReservationRecord } from './records';
import { key as listKey, useGetReservations } from './reservations';
import { ParkContext, useSelectPark } from './selectedPark';
import { useMetaReservation } from './sharedBookings';
import { useNewBookings } from './useNewBookings';

/** What follows from the guest's bookings, once for the whole app. */
export function useBookingUpkeep() {
  useParkOfNewBooking();
  useNoDoubledBookings();
  useNewBookings();
  // How long a booking stays fresh is the operator's to say.
  useAppState({ onForeground: () => void remoteConfig.fetchAndActivate().catch(() => {}) });
}

/**
 * Where a booking is, once its own record has come. Of the current one the list tells it before: what is
 * asked about a park depends on the languages of the chosen one, and would be asked again.
 */
function parkOf({ queryKey: [name], state: { data } }: Query) {
  const isList = name === listKey;
  const booking = isList ? (data as ReservationSets | undefined)?.activeBookings[0] : data;
  const { parkCode, type } = (booking ?? {}) as ReservationRecord;
  return isList || (name === key && type) ? parkCode : undefined;
}

/** While no park is chosen, the next booking that arrives chooses its own. */
function useParkOfNewBooking() {
  const { userState } = useUser();
  const selectedPark = useContext(ParkContext);
  const selectPark = useSelectPark();
  const queryClient = useQueryClient();

  const choose = useEffectEvent((query: Query) => {
    const parkCode = parkOf(query);
    if (selectedPark || !parkCode || getHasOwnApp(brand, parkCode).hasOwnApp) return false;
    selectPark(parkCode);
    return true;
  });
  useEffect(() => {
    // Until then the park that was chosen last is not known.
    if (userState === 'initial') return;
    const cache = queryClient.getQueryCache();
    cache.getAll().some(choose);
    return cache.subscribe(event => {
      if (event.type === 'updated' && event.action.type === 'success') choose(event.query);
    });
  }, [queryClient, userState]);
}

/** Somebody may share a key with the booking's own guest, who needs no shared booking. */
function useNoDoubledBookings() {
  const { data: bookings } = useGetReservations();
  const { metaReservations, removeMetaReservation } = useMetaReservation();
  const queryClient = useQueryClient();
  useEffect(() => {
    if (!bookings) return;
    for (const { bookingReference } of metaReservations) {
      if (getHold(bookings, bookingReference) !== 'both') continue;
      removeMetaReservation(bookingReference);
      // What was known of the shared one is only a part of it.
      void queryClient.invalidateQueries({ queryKey: [key, { bookingReference }] });
    }
  }, [bookings, metaReservations]);
}
