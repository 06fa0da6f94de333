import type { ReactNode } from 'react';

/** Chooses the one banner above the tab bar, and fills the kit's place for it. */
export const StickyBannerProvider = ({ children }: { children: ReactNode }) => children;
