import { useQueryClient } from '@tanstack/react-query';
import { useContext, useEffect, useEffectEvent } from 'react';
import { brand } from '@/core/brand';
import { STAY_PARK_KEY } from '@/core/storageKeys';
import { useStoredState } from '@/core/storedState';
import { useAppState } from '@/core/useAppState';
import { useToday } from '@/i18n/dates/today';
import { remoteConfig } from '@/platform/remoteConfig';
import { useKnownRecords } from '@/records/knownRecords';
import { useMetaReservation } from '@/records/MetaReservationProvider';
import { ParkContext, useSelectPark } from '@/records/ParkProvider';
import { useGetReservation } from '@/records/reservation';
import { reservationKey as key } from '@/records/reservationRecord';
import { reservationsKey, useGetReservations } from '@/records/reservations';
import { getHold } from '@/records/rules/bookingOwnership';
import { getHasOwnApp } from '@/records/rules/ownApp';
import { useNewBookings } from './useNewBookings';

/**
 * Keeps the bookings and everything that depends on them up to date. The app calls this hook only
 * once.
 */
export function useBookingUpkeep() {
  useExtendedStay();
  useSameBookings();
  useParkOfStay();
  useNewBookings();
  // Reloads the remote configuration, which determines how often the app refetches a booking.
  useAppState({ onForeground: () => void remoteConfig.fetchAndActivate().catch(() => {}) });
}

/**
 * Time for which the app checks whether a past shared booking was extended, in seconds. It begins
 * at the end of the booking.
 */
const WEEK = 7 * 86_400;

/**
 * Refetches a shared booking that has ended, because its booker may have extended it. The app gets
 * no message about this.
 */
function useExtendedStay() {
  const today = useToday();
  const { metaReservations } = useMetaReservation();
  const ended = metaReservations.findLast(
    ({ departureDate }) => departureDate < today && departureDate > today - WEEK,
  );
  // Calling this hook is enough to refetch an outdated booking.
  useGetReservation({ bookingReference: ended?.bookingReference });
}

/**
 * Fields by which the app notices that the list of bookings differs from a booking's own record.
 */
const listedFields = [
  'status',
  'arrivalDate',
  'departureDate',
  'parkCode',
  'accommodationCode',
  'unitCode',
] as const;

/**
 * Compares the list of bookings with each booking that the app has also loaded separately. If they
 * differ, refetches the list, and also the separate booking if it is older than the list.
 */
function useSameBookings() {
  const queryClient = useQueryClient();
  const { data: bookings, dataUpdatedAt } = useGetReservations();
  const { activeBookings = [], cancelledBookings = [] } = bookings ?? {};
  const differences = useKnownRecords(recordOf =>
    JSON.stringify(
      [...activeBookings, ...cancelledBookings].flatMap(entry => {
        const record = recordOf(entry);
        if (record?.type !== 'FULL' || entry.type === 'META') return [];
        const values = listedFields.map(field => record[field]);
        const differs = listedFields.some(field => record[field] !== entry[field]);
        return differs ? [[entry.bookingReference, ...values]] : [];
      }),
    ),
  );
  const settle = useEffectEvent(() => {
    for (const [bookingReference] of JSON.parse(differences)) {
      void queryClient.invalidateQueries({
        queryKey: [key, { bookingReference }],
        predicate: ({ state }) => state.dataUpdatedAt < dataUpdatedAt,
      });
    }
    void queryClient.invalidateQueries({ queryKey: [reservationsKey] });
  });
  useEffect(() => {
    if (differences !== '[]') settle();
  }, [differences]);
}

/**
 * Selects the new park when the current booking changes from one in park A to one in park B. If the
 * guest has selected a park other than A, the selection stays.
 */
function useParkOfStay() {
  const { data: stay } = useGetReservation();
  const selectedPark = useContext(ParkContext);
  const selectPark = useSelectPark();
  const [last, setLast] = useStoredState(STAY_PARK_KEY, text => text ?? '');
  const parkCode = stay?.parkCode;
  const follow = useEffectEvent((next: string) => {
    if (next === last) return;
    if (last && selectedPark === last && !getHasOwnApp(brand, next).hasOwnApp) selectPark(next);
    setLast(next);
  });
  useEffect(() => {
    if (parkCode) follow(parkCode);
  }, [parkCode]);
}

/**
 * Removes shared bookings that the guest's own list of bookings also contains. This happens when a
 * guest accepts a shared key and later signs in to an account with the same booking.
 */
export function useNoDoubledBookings() {
  const { data: bookings } = useGetReservations();
  const { metaReservations, removeMetaReservation } = useMetaReservation();
  const queryClient = useQueryClient();
  const drop = useEffectEvent((bookingReference: string) => {
    removeMetaReservation(bookingReference);
    // Refetches the booking, because the guest's own booking contains more data than the shared
    // booking in the cache.
    void queryClient.invalidateQueries({ queryKey: [key, { bookingReference }] });
  });
  useEffect(() => {
    if (!bookings) return;
    for (const { bookingReference } of metaReservations) {
      if (getHold(bookings, bookingReference) === 'both') drop(bookingReference);
    }
  }, [bookings, metaReservations]);
}
