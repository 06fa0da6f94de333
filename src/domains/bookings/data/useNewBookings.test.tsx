import { render } from '@testing-library/react-native';
import { type ComponentProps, useContext, useEffect } from 'react';
import { KNOWN_BOOKINGS } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { UserContext } from '@/session/userContext';
import {
  BookingsOnboardingContext,
  BookingsOnboardingProvider,
} from './BookingsOnboardingProvider';
import { useNewBookings } from './useNewBookings';

let mockList: object | undefined;
jest.mock('@/records/reservations', () => ({ useGetReservations: () => ({ data: mockList }) }));
jest.mock('@/ui/sheet/BottomSheetProvider', () => ({ useBottomSheet: () => ({ isOpen: true }) }));
jest.mock('./ownApp', () => ({ useHasOwnApp: () => ({ hasOwnApp: false }) }));

const listOf = (...references: string[]) => ({
  activeBookings: references.map(bookingReference => ({ bookingReference, parkCode: 'PKA' })),
  pastBookings: [],
  cancelledBookings: [],
});

function Watcher({ onWelcome }: { onWelcome: (reference: string) => void }) {
  useNewBookings();
  const { newBooking } = useContext(BookingsOnboardingContext);
  useEffect(() => {
    if (newBooking) onWelcome(newBooking.reference);
  }, [newBooking, onWelcome]);
  return null;
}

type List = [isLoggedIn: boolean, ...references: string[]];

/**
 * Starts the app with the first list of bookings, and replaces it with the later ones. Returns the
 * references of the bookings that counted as new.
 */
async function run(first: List, ...later: List[]) {
  const welcomed: string[] = [];
  const welcome = (reference: string) => void welcomed.push(reference);
  const draw = ([isLoggedIn, ...references]: List) => {
    mockList = isLoggedIn ? listOf(...references) : undefined;
    const user = { isLoggedIn, userState: 'onboarded' };
    return (
      <UserContext.Provider value={user as ComponentProps<typeof UserContext.Provider>['value']}>
        <BookingsOnboardingProvider>
          {/* `useNewBookings` starts only when a guest is signed in. In the app it also starts
              later than the provider. */}
          {isLoggedIn && <Watcher onWelcome={welcome} />}
        </BookingsOnboardingProvider>
      </UserContext.Provider>
    );
  };
  const { rerender, unmount } = await render(draw(first));
  for (const list of later) await rerender(draw(list));
  await unmount();
  return welcomed;
}

test('the guest is welcomed once to each booking that is new in the list of bookings', async () => {
  storage.remove(KNOWN_BOOKINGS);
  // After an update from an earlier version of the app, no known bookings are stored. All bookings
  // of the first list then count as known, so only booking B is new.
  expect(await run([true, 'A'], [true, 'A', 'B'])).toEqual(['B']);
  expect(await run([true, 'A', 'B', 'C'])).toEqual(['C']);
  expect(await run([true, 'C'], [true, 'A', 'C'])).toEqual([]);
  // Signing out clears the known bookings, so A and C are both new after the next sign-in. The
  // guest is welcomed only to the first new booking of a list.
  expect(await run([false], [true, 'A', 'C'])).toEqual(['A']);
  // On a new phone, the guest is signed out at first, and the app stores an empty list of known
  // bookings. Booking A therefore counts as new after the sign-in.
  storage.remove(KNOWN_BOOKINGS);
  expect(await run([false], [true, 'A'])).toEqual(['A']);
});
