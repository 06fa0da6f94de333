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
  // The remote configuration determines after which time a booking is refetched.
  useAppState({ onForeground: () => void remoteConfig.fetchAndActivate().catch(() => {}) });
}

/**
 * Time after the end of a shared booking in which the app checks whether it was extended, in
 * seconds.
 */
const WEEK = 7 * 86_400;

/**
 * Refetches a shared booking that has ended, because it may have been extended. The service doesn't
 * notify the guest about it.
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

/** Fields that both the list of bookings and a booking's own record contain. */
const listedFields = [
  'status',
  'arrivalDate',
  'departureDate',
  'parkCode',
  'accommodationCode',
  'unitCode',
] as const;

/** Refetches the list of bookings, and each record that is older than the list, when the two differ. */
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
 * Selects the park of the current booking when the guest moves from one booked park to another. If
 * the guest has selected a third park, that one stays selected.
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
 * Removes shared bookings that are also the guest's own. This happens when somebody shares a key
 * with the booker.
 */
export function useNoDoubledBookings() {
  const { data: bookings } = useGetReservations();
  const { metaReservations, removeMetaReservation } = useMetaReservation();
  const queryClient = useQueryClient();
  const drop = useEffectEvent((bookingReference: string) => {
    removeMetaReservation(bookingReference);
    // Refetches the booking, because a shared booking contains only a part of the data.
    void queryClient.invalidateQueries({ queryKey: [key, { bookingReference }] });
  });
  useEffect(() => {
    if (!bookings) return;
    for (const { bookingReference } of metaReservations) {
      if (getHold(bookings, bookingReference) === 'both') drop(bookingReference);
    }
  }, [bookings, metaReservations]);
}
