import { useContext, useEffect } from 'react';
import { KNOWN_BOOKINGS } from '@/core/storageKeys';
import { readTexts } from '@/core/storedState';
import { storage } from '@/platform/storage';
import { useGetReservations } from '@/records/reservations';
import { findNewBooking, referencesOf } from '@/records/rules/newBooking';
import { useUser } from '@/session/userContext';
import { BookingsOnboardingContext } from './BookingsOnboardingProvider';

/** Opens a welcome screen when the guest's list of bookings contains a new booking. */
export function useNewBookings() {
  const { isLoggedIn, demoMode } = useUser();
  const { data: sets } = useGetReservations();
  const { setNewBooking } = useContext(BookingsOnboardingContext);

  useEffect(() => {
    if (demoMode || !isLoggedIn || !sets) return;
    const stored = storage.get(KNOWN_BOOKINGS);
    const known = readTexts(stored);
    // Earlier versions of the app didn't store the known bookings. After an update from such a
    // version, no booking of the first list counts as new.
    const found = stored !== null && findNewBooking(sets, new Set(known));
    storage.set(KNOWN_BOOKINGS, JSON.stringify([...new Set([...known, ...referencesOf(sets)])]));
    if (found) setNewBooking(found);
  }, [demoMode, isLoggedIn, sets, setNewBooking]);
}
