import {
  IsRestoringProvider,
  QueryClient,
  QueryClientProvider,
  useQuery,
} from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { retryNow } from '@/data/queryClient';
import { isOpen, useAwaits } from './awaited';

test('screens don’t wait for a query that has failed before, even while it is retried', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  let fail = (_: Error) => {};
  const queryFn = () =>
    new Promise<string>((_, reject) => {
      fail = reject;
    });
  const { result } = await renderHook(() => useQuery({ queryKey: ['guides'], queryFn }), {
    wrapper,
  });
  expect(isOpen(result.current)).toBe(true);

  await act(async () => fail(new Error('down')));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(isOpen(result.current)).toBe(false);

  await act(async () => void result.current.refetch());
  await waitFor(() => expect(result.current.isFetching).toBe(true));
  expect(isOpen(result.current)).toBe(false);
});

test('a screen waits from the start, and doesn’t wait again after its content has appeared', async () => {
  const client = new QueryClient();
  // The queries of the Park tab are paused until it has opened.
  let isPaused = true;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <IsRestoringProvider value={isPaused}>{children}</IsRestoringProvider>
    </QueryClientProvider>
  );
  let fail = (_: Error) => {};
  const queryFn = () =>
    new Promise<string>((_, reject) => {
      fail = reject;
    });
  const { result, rerender } = await renderHook(
    (park: string) => useAwaits(isOpen(useQuery({ queryKey: [park], queryFn })), park),
    { wrapper, initialProps: 'PKA' },
  );
  expect(result.current).toBe(true);
  isPaused = false;
  await rerender('PKA');
  expect(result.current).toBe(true);

  await act(async () => fail(new Error('down')));
  await waitFor(() => expect(result.current).toBe(false));
  await act(async () => retryNow(client));
  expect(result.current).toBe(false);

  await rerender('PKB');
  expect(result.current).toBe(true);
});
