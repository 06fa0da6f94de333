import type { ReactNode } from 'react';

/** Holds when the doors of the park's facilities open for the current booking. */
export const LockAccessTimesProvider = ({ children }: { children: ReactNode }) => children;
