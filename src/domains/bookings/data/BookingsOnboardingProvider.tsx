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

/** The booking that the guest's list has shown for the first time. It stays until the next one. */
export const BookingsOnboardingContext = createContext({
  newBooking: null as NewBooking | null,
  setNewBooking: (_booking: NewBooking | null) => {},
});

/**
 * Welcomes a new booking as soon as no sheet is open: one of them may just have added it. The first start has sheets of
 * its own, and its end to come.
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
    // Whoever signs in then is welcomed with the first stay to come, also before anybody looks for new ones.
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
