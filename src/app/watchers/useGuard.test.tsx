import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { globalNavigationRef } from '@/core/navigation';
import { UserContext } from '@/session/userContext';
import { navigator } from '../../../scripts/jest/navigator';
import { guardParks } from './rules/guards';
import { useGuard } from './useGuard';

const isReady = jest.mocked(globalNavigationRef.isReady);

const user = { userState: 'onboarded' } as never;
const wrapper = ({ children }: { children: ReactNode }) => (
  <UserContext.Provider value={user}>{children}</UserContext.Provider>
);
const start = (initialProps: boolean) =>
  renderHook((isBlocked: boolean) => useGuard(routes => guardParks(routes, isBlocked), isBlocked), {
    wrapper,
    initialProps,
  });

beforeEach(() => jest.useFakeTimers());

test('a guard uses the latest state when it had to wait for the navigator', async () => {
  navigator.routes = ['BottomTabs'];
  isReady.mockReturnValue(false);
  const { rerender } = await start(false);
  // The guard waits twice for the navigator: from the start, and again after 50 ms with the new
  // state. The second wait ends first and opens `AppBlocked`. The end of the first wait must not
  // close that screen.
  await jest.advanceTimersByTimeAsync(50);
  await rerender(true);
  await jest.advanceTimersByTimeAsync(70);
  isReady.mockReturnValue(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(globalNavigationRef.goBack).not.toHaveBeenCalled();
  expect(navigator.routes).toEqual(['BottomTabs', 'AppBlocked']);
});

test('a guard waits until the guest has closed a popup', async () => {
  navigator.routes = ['BottomTabs', 'PopupOverlay'];
  isReady.mockReturnValue(true);
  const { rerender } = await start(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(navigator.routes).toEqual(['BottomTabs', 'PopupOverlay']);
  navigator.routes = ['BottomTabs'];
  await rerender(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(navigator.routes).toEqual(['BottomTabs', 'AppBlocked']);
});
