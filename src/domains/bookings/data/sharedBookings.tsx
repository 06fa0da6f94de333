import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { useSurvicate } from '@/app/analytics/metrics';
import { META_RESERVATIONS_KEY } from '@/app/core/storageKeys';
import { readList, useStoredState } from '@/app/core/storedState';
import type { MetaReservation, SharedEntry } from './records';

/** Milliseconds after which the survey service hears of an accepted key: the guest looks at it first. */
const SURVEY_DELAY = 6500;

const MetaReservationContext = createContext({
  metaReservations: [] as MetaReservation[],
  addMetaReservation: (_booking: MetaReservation) => {},
  removeMetaReservation: (_bookingReference: string) => {},
  clearMetaReservations: () => {},
});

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

  const value = {
    metaReservations,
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
