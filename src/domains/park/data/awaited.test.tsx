import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { isOpen } from './awaited';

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
