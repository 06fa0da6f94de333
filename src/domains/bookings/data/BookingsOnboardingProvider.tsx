import { createContext, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { navigateAsync } from '@/core/navigation';
import { KNOWN_BOOKINGS } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { useUser } from '@/session/userContext';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { useHasOwnApp } from './ownApp';

interface NewBooking {
  parkCode: string;
  reference: string;
}

/**
 * Context with the new booking for which the app opens a welcome screen, or null if there is none.
 */
export const BookingsOnboardingContext = createContext({
  newBooking: null as NewBooking | null,
  setNewBooking: (_booking: NewBooking | null) => {},
});

/**
 * Opens the welcome screen for a new booking. It waits until no bottom sheet is open and the guest
 * has finished the onboarding.
 */
export function BookingsOnboardingProvider({ children }: { children: ReactNode }) {
  const [newBooking, setNewBooking] = useState<NewBooking | null>(null);
  const welcomed = useRef<NewBooking | null>(null);
  const { isOpen } = useBottomSheet();
  const { userState, isLoggedIn } = useUser();
  const isOnboarded = userState === 'onboarded';
  const isSignedOut = userState !== 'initial' && !isLoggedIn;
  const { hasOwnApp } = useHasOwnApp(newBooking?.parkCode);

  useEffect(() => {
    // Forgets the known bookings, so that the next guest who signs in on this phone sees the
    // welcome screen for a booking.
    if (isSignedOut) storage.set(KNOWN_BOOKINGS, '[]');
  }, [isSignedOut]);

  useEffect(() => {
    if (!isOnboarded || isOpen || hasOwnApp) return;
    if (!newBooking || newBooking === welcomed.current) return;
    welcomed.current = newBooking;
    void navigateAsync('BookingsOnboarding', {});
  }, [newBooking, isOnboarded, isOpen, hasOwnApp]);

  const value = useMemo(() => ({ newBooking, setNewBooking }), [newBooking]);
  return (
    <BookingsOnboardingContext.Provider value={value}>
      {children}
    </BookingsOnboardingContext.Provider>
  );
}
