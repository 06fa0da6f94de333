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

/** What follows from the guest's bookings, once for the whole app. */
export function useBookingUpkeep() {
  useExtendedStay();
  useSameBookings();
  useParkOfStay();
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

/** Whoever moves on to a stay at another park looks at that one from then on, unless it was yet another. */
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
