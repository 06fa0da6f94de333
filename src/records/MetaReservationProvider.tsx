import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { useSurvicate } from '@/analytics/metrics';
import { META_RESERVATIONS_KEY } from '@/core/storageKeys';
import { readList, useStoredState } from '@/core/storedState';
import { useKnownRecords } from './knownRecords';
import type { MetaReservation, ReservationRecord, SharedEntry } from './reservationRecord';

/** Milliseconds after which the survey service hears of an accepted key: the guest looks at it first. */
const SURVEY_DELAY = 6500;

const MetaReservationContext = createContext({
  metaReservations: [] as MetaReservation[],
  /** Those that stand, as the service has told. Of any other the dates are all that is known. */
  confirmed: [] as string[],
  addMetaReservation: (_booking: MetaReservation) => {},
  removeMetaReservation: (_bookingReference: string) => {},
  clearMetaReservations: () => {},
});

/** What the service has last told of each of them, as far as it has. */
function useRecords(bookings: MetaReservation[]): ReservationRecord[] {
  const records = useKnownRecords(recordOf =>
    JSON.stringify(
      bookings.flatMap(booking => {
        const record = recordOf(booking);
        if (!record) return [];
        const { bookingReference } = booking;
        const { arrivalDate, departureDate, status } = record;
        return [{ bookingReference, arrivalDate, departureDate, status }];
      }),
    ),
  );
  return useMemo(() => JSON.parse(records), [records]);
}

interface Props {
  children: ReactNode;
  /** Drops a booking's key from this phone. */
  removeKey(key: { reference: string }): Promise<void>;
}

/** The bookings that the guest holds only through a shared key. They live on this device alone. */
export function MetaReservationProvider({ children, removeKey }: Props) {
  const { invokeEvent } = useSurvicate();
  const [metaReservations, change] = useStoredState(
    META_RESERVATIONS_KEY,
    readList<MetaReservation>,
  );
  const dropKey = (reference: string) => removeKey({ reference }).catch(() => {});

  const records = useRecords(metaReservations);
  // A stay may be over before its last day has ended, called off, or gone from the service: nobody
  // tells a guest who only holds its key.
  const confirmed = useMemo(
    () =>
      records
        .filter(({ status }) => !['CANCELLED', 'DEPARTED'].includes(status ?? ''))
        .map(({ bookingReference }) => bookingReference ?? ''),
    [records],
  );
  // It may also be extended or moved: the link knows the dates of the day on which it was sent.
  useEffect(() => {
    const withDates = (booking: MetaReservation) => {
      const record = records.find(({ bookingReference: it }) => it === booking.bookingReference);
      const { arrivalDate, departureDate } = record ?? {};
      return arrivalDate && departureDate ? { ...booking, arrivalDate, departureDate } : booking;
    };
    const now = JSON.stringify(metaReservations);
    if (JSON.stringify(metaReservations.map(withDates)) !== now) change(all => all.map(withDates));
  }, [records, metaReservations, change]);

  const value = {
    metaReservations,
    confirmed,
    addMetaReservation({ bookingReference, arrivalDate, departureDate }: MetaReservation) {
      change(list => {
        if (list.some(booking => booking.bookingReference === bookingReference)) return list;
        setTimeout(() => invokeEvent('lock_key_accepted_companion'), SURVEY_DELAY);
        return [...list, { bookingReference, arrivalDate, departureDate }];
      });
    },
    removeMetaReservation(reference: string) {
      void dropKey(reference);
      change(list => list.filter(({ bookingReference }) => bookingReference !== reference));
    },
    clearMetaReservations() {
      change(list => {
        for (const { bookingReference } of list) void dropKey(bookingReference);
        return [];
      });
    },
  };

  return (
    <MetaReservationContext.Provider value={value}>{children}</MetaReservationContext.Provider>
  );
}

export const useMetaReservation = () => useContext(MetaReservationContext);

/** The same bookings as entries of the guest's list. */
export function useSharedEntries(): SharedEntry[] {
  const { metaReservations } = useMetaReservation();
  return useMemo(
    () => metaReservations.map(booking => ({ ...booking, type: 'META' })),
    [metaReservations],
  );
}
