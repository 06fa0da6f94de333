import { type Query, useQueryClient } from '@tanstack/react-query';
import { useContext, useEffect, useEffectEvent } from 'react';
import { brand } from '@/core/brand';
import { ParkContext, useSelectPark } from '@/records/ParkProvider';
import { type ReservationRecord, reservationKey } from '@/records/reservationRecord';
import { reservationsKey } from '@/records/reservations';
import { getHasOwnApp } from '@/records/rules/ownApp';
import { getActiveReservation, type ReservationSets } from '@/records/rules/reservationSets';

/**
 * Where a booking is, once its own record has come. Of the current one the list tells it before: what is
 * asked about a park depends on the languages of the chosen one, and would be asked again.
 */
function parkOf({ queryKey: [name], state: { data } }: Query) {
  const isList = name === reservationsKey;
  const booking = isList ? getActiveReservation(data as ReservationSets | undefined) : data;
  const { parkCode, type } = (booking ?? {}) as ReservationRecord;
  return isList || (name === reservationKey && type) ? parkCode : undefined;
}

/** While no park is chosen, the next booking that arrives chooses its own. */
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
