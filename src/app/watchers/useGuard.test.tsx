import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { globalNavigationRef } from '@/app/core/navigation';
import { UserContext } from '@/app/session/userContext';
import { guardParks } from './rules/guards';
import { useGuard } from './useGuard';

test('a guard that had to wait for the navigator goes by what it knows then', async () => {
  jest.useFakeTimers();
  const stack = ['BottomTabs'];
  const isReady = jest.spyOn(globalNavigationRef, 'isReady').mockReturnValue(false);
  jest
    .spyOn(globalNavigationRef, 'getRootState')
    .mockImplementation(() => ({ routes: stack.map(name => ({ name })) }) as never);
  const navigate = jest
    .spyOn(globalNavigationRef, 'navigate')
    .mockImplementation((...[name]: unknown[]) => void stack.push(String(name)));
  const goBack = jest.spyOn(globalNavigationRef, 'goBack').mockImplementation();

  const user = { userState: 'onboarded' } as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <UserContext.Provider value={user}>{children}</UserContext.Provider>
  );
  const { rerender } = await renderHook(
    (isBlocked: boolean) => useGuard(routes => guardParks(routes, isBlocked), isBlocked),
    { wrapper, initialProps: false },
  );
  // Both looks are taken every 100 ms: the later one finds the navigator first.
  await jest.advanceTimersByTimeAsync(50);
  await rerender(true);
  await jest.advanceTimersByTimeAsync(70);
  isReady.mockReturnValue(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(goBack).not.toHaveBeenCalled();
  expect(stack).toEqual(['BottomTabs', 'AppBlocked']);
});
