import type { ReactNode } from 'react';

/** Leads a guest who has just attached a booking through what it needs. */
export const BookingsOnboardingProvider = ({ children }: { children: ReactNode }) => children;
