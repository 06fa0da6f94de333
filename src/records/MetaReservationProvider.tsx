import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { useSurvicate } from '@/analytics/metrics';
import { META_RESERVATIONS_KEY } from '@/core/storageKeys';
import { readList, useStoredState } from '@/core/storedState';
import { useKnownRecords } from './knownRecords';
import type { MetaReservation, ReservationRecord, SharedEntry } from './reservationRecord';

/**
 * Delay before the survey about an accepted shared key opens, in milliseconds. It lets the guest
 * look at the key first.
 */
const SURVEY_DELAY = 6500;

const MetaReservationContext = createContext({
  metaReservations: [] as MetaReservation[],
  /**
   * References of the shared bookings that are still valid: the service knows them, and they are
   * neither cancelled nor checked out.
   */
  confirmed: [] as string[],
  addMetaReservation: (_booking: MetaReservation) => {},
  removeMetaReservation: (_bookingReference: string) => {},
  clearMetaReservations: () => {},
});

/**
 * Returns the dates and the status of each booking from the query cache. Bookings that were never
 * loaded are left out.
 */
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
  /** Removes the digital key of a booking from this phone. */
  removeKey(key: { reference: string }): Promise<void>;
}

/**
 * Stores the shared bookings on this device, because the backend services don't know which shared
 * keys the guest has accepted.
 */
export function MetaReservationProvider({ children, removeKey }: Props) {
  const { invokeEvent } = useSurvicate();
  const [metaReservations, change] = useStoredState(
    META_RESERVATIONS_KEY,
    readList<MetaReservation>,
  );
  const dropKey = (reference: string) => removeKey({ reference }).catch(() => {});

  const records = useRecords(metaReservations);
  // Leaves out shared bookings that are cancelled or checked out. `useRecords` has already left out
  // those that the service doesn't know.
  const confirmed = useMemo(
    () =>
      records
        .filter(({ status }) => !['CANCELLED', 'DEPARTED'].includes(status ?? ''))
        .map(({ bookingReference }) => bookingReference ?? ''),
    [records],
  );
  // Updates the stored dates, because the booking can change after the guest has accepted its
  // shared key.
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

/** Returns the shared bookings in the form that the list of bookings uses. */
export function useSharedEntries(): SharedEntry[] {
  const { metaReservations } = useMetaReservation();
  return useMemo(
    () => metaReservations.map(booking => ({ ...booking, type: 'META' })),
    [metaReservations],
  );
}
