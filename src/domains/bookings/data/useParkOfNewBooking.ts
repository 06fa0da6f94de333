import { type Query, useQueryClient } from '@tanstack/react-query';
import { useContext, useEffect, useEffectEvent } from 'react';
import { brand } from '@/core/brand';
import { ParkContext, useSelectPark } from '@/records/ParkProvider';
import { type ReservationRecord, reservationKey } from '@/records/reservationRecord';
import { reservationsKey } from '@/records/reservations';
import { getHasOwnApp } from '@/records/rules/ownApp';
import { getActiveReservation, type ReservationSets } from '@/records/rules/reservationSets';

/**
 * Returns the park code of the booking in a cached query. If the query contains a list, this is the
 * current booking. A single booking counts only if it has a `type`, because it may be
 * incomplete without one.
 */
function parkOf({ queryKey: [name], state: { data } }: Query) {
  const isList = name === reservationsKey;
  const booking = isList ? getActiveReservation(data as ReservationSets | undefined) : data;
  const { parkCode, type } = (booking ?? {}) as ReservationRecord;
  return isList || (name === reservationKey && type) ? parkCode : undefined;
}

/** Selects the park of the first booking that loads, if no park is selected. */
export function useParkOfNewBooking() {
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
    const cache = queryClient.getQueryCache();
    cache.getAll().some(choose);
    return cache.subscribe(event => {
      if (event.type === 'updated' && event.action.type === 'success') choose(event.query);
    });
  }, [queryClient]);
}
