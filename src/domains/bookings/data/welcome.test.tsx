import { act, renderHook } from '@testing-library/react-native';
import { type ComponentProps, useContext } from 'react';
import * as navigation from '@/core/navigation';
import { UserContext } from '@/session/userContext';
import {
  BookingsOnboardingContext,
  BookingsOnboardingProvider,
} from './BookingsOnboardingProvider';

let mockIsOpen = false;
jest.mock('@/ui/sheet/BottomSheetProvider', () => ({
  useBottomSheet: () => ({ isOpen: mockIsOpen }),
}));
jest.mock('./ownApp', () => ({
  useHasOwnApp: (parkCode?: string) => ({ hasOwnApp: parkCode === 'ORX' }),
}));

const user = { userState: 'onboarded' } as ComponentProps<typeof UserContext.Provider>['value'];

test('opens the welcome screen once for each new booking, when no bottom sheet is open', async () => {
  const navigate = jest.spyOn(navigation, 'navigateAsync').mockResolvedValue();
  const { result, rerender } = await renderHook(() => useContext(BookingsOnboardingContext), {
    wrapper: ({ children }) => (
      <UserContext.Provider value={user}>
        <BookingsOnboardingProvider>{children}</BookingsOnboardingProvider>
      </UserContext.Provider>
    ),
  });
  const turnSheet = async (isOpen: boolean) => {
    mockIsOpen = isOpen;
    await rerender(undefined);
  };
  for (const [index, reference] of ['41250001', '41250002'].entries()) {
    await turnSheet(true);
    await act(async () => result.current.setNewBooking({ reference, parkCode: 'PKA' }));
    expect(navigate).toHaveBeenCalledTimes(index);
    for (const isOpen of [false, true, false]) await turnSheet(isOpen);
    expect(navigate).toHaveBeenCalledTimes(index + 1);
  }
  // Guests of this park use its own app, so there is no welcome screen.
  await act(async () => result.current.setNewBooking({ reference: '41250021', parkCode: 'ORX' }));
  expect(navigate).toHaveBeenCalledTimes(2);
});
