import type { ReactNode } from 'react';

/** Holds what the guest has put into the basket, for each shop. */
export const CartProvider = ({ children }: { children: ReactNode }) => children;
