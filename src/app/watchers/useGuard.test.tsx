import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { globalNavigationRef } from '@/core/navigation';
import { UserContext } from '@/session/userContext';
import { guardParks } from './rules/guards';
import { useGuard } from './useGuard';

let stack: string[];
const isReady = jest.spyOn(globalNavigationRef, 'isReady');
const goBack = jest.spyOn(globalNavigationRef, 'goBack').mockImplementation();
jest
  .spyOn(globalNavigationRef, 'getRootState')
  .mockImplementation(() => ({ routes: stack.map(name => ({ name })) }) as never);
jest
  .spyOn(globalNavigationRef, 'navigate')
  .mockImplementation((...[name]: unknown[]) => void stack.push(String(name)));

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

test('a guard that had to wait for the navigator goes by what it knows then', async () => {
  stack = ['BottomTabs'];
  isReady.mockReturnValue(false);
  const { rerender } = await start(false);
  // Both looks are taken every 100 ms: the later one finds the navigator first.
  await jest.advanceTimersByTimeAsync(50);
  await rerender(true);
  await jest.advanceTimersByTimeAsync(70);
  isReady.mockReturnValue(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(goBack).not.toHaveBeenCalled();
  expect(stack).toEqual(['BottomTabs', 'AppBlocked']);
});

test('a guard lets the guest read a popup first', async () => {
  stack = ['BottomTabs', 'PopupOverlay'];
  isReady.mockReturnValue(true);
  const { rerender } = await start(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(stack).toEqual(['BottomTabs', 'PopupOverlay']);
  stack = ['BottomTabs'];
  await rerender(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(stack).toEqual(['BottomTabs', 'AppBlocked']);
});
