import type { ReactNode } from 'react';

/** Holds how far the guests are with cleaning up before they leave. */
export const CleaningChecklistProvider = ({ children }: { children: ReactNode }) => children;
