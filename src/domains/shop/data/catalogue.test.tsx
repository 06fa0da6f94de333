import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useGetProducts, useGetProductsOfCategory } from './catalogue';

jest.mock('./cart', () => ({ useCart: () => ({ activeShop: 7 }) }));

test.each([
  ['shop', useGetProducts],
  ['category', () => useGetProductsOfCategory({ categoryId: 1 })],
])('loads every product of a %s once when there are several pages', async (_, useProducts) => {
  const products = Array.from({ length: 45 }, (_, id) => ({ id }));
  globalThis.fetch = async (_, init) => {
    const { offset, limit } = JSON.parse(String(init?.body)).variables;
    // Adds a product without an id to each page. The app has to leave it out.
    const page = [...products.slice(offset, offset + limit), { id: null }];
    const answer = { data: { shopProducts: page, shopProductsOfCategory: page } };
    return { status: 200, json: async () => answer } as Response;
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={new QueryClient()}>{children}</QueryClientProvider>
  );
  const { result } = await renderHook(useProducts, { wrapper });
  await waitFor(() => expect(result.current.data).toEqual(products));
});
