import type { ReactNode } from 'react';

/** Plays the sounds of the celebrations. */
export const SoundProvider = ({ children }: { children: ReactNode }) => children;
