import { renderHook } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { KNOWN_BOOKINGS } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { UserContext } from '@/session/userContext';
import { BookingsOnboardingContext } from './BookingsOnboardingProvider';
import { useNewBookings } from './useNewBookings';

let mockList: object | undefined;
jest.mock('@/records/reservations', () => ({ useGetReservations: () => ({ data: mockList }) }));

const listOf = (...references: string[]) => ({
  activeBookings: references.map(bookingReference => ({ bookingReference, parkCode: 'PKA' })),
  pastBookings: [],
  cancelledBookings: [],
});

/** What the guest is welcomed with: one run after the other, each with the lists that it shows. */
async function run(...lists: [isLoggedIn: boolean, ...references: string[]][]) {
  const welcomed: (string | undefined)[] = [];
  let isLoggedIn = false;
  const context = {
    newBooking: null,
    setNewBooking: (booking: { reference: string } | null) =>
      void welcomed.push(booking?.reference),
  };
  const show = ([signedIn, ...references]: (typeof lists)[number]) => {
    isLoggedIn = signedIn;
    mockList = signedIn ? listOf(...references) : undefined;
  };
  const [first, ...later] = lists;
  if (first) show(first);
  const { rerender, unmount } = await renderHook(useNewBookings, {
    wrapper: ({ children }) => (
      <UserContext.Provider
        value={
          { isLoggedIn, userState: 'onboarded' } as ComponentProps<
            typeof UserContext.Provider
          >['value']
        }
      >
        <BookingsOnboardingContext.Provider value={context}>
          {children}
        </BookingsOnboardingContext.Provider>
      </UserContext.Provider>
    ),
  });
  for (const list of later) {
    show(list);
    await rerender(undefined);
  }
  await unmount();
  return welcomed;
}

test('a booking is welcomed once, also when the list was there before anybody looked', async () => {
  storage.remove(KNOWN_BOOKINGS);
  // From an earlier version, which kept nothing.
  expect(await run([true, 'A'], [true, 'A', 'B'])).toEqual(['B']);
  expect(await run([true, 'A', 'B', 'C'])).toEqual(['C']);
  expect(await run([true, 'C'], [true, 'A', 'C'])).toEqual([]);
  // Signed out, and in again.
  expect(await run([false], [true, 'A', 'C'])).toEqual(['A']);
});
