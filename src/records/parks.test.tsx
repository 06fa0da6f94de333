import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useGetParks } from './parks';

test('keeps the parks of the previous language until the new ones are loaded', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  client.setQueryData(['getparks', { cultureCode: 'da-DK' }], [{ id: 'PKA' }]);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  const { result } = await renderHook(() => useGetParks(), { wrapper });
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.data).toEqual([{ id: 'PKA' }]);

  const answer = { data: { parks: [{ id: 'PKB' }] } };
  globalThis.fetch = async () => ({ status: 200, json: async () => answer }) as Response;
  await act(() => result.current.refetch());
  expect(result.current.data).toEqual([{ id: 'PKB' }]);
});
