import type { ReactNode } from 'react';

/**
 * Makes the icons in the status bar white, and gives those in Android’s navigation bar enough
 * contrast.
 */
export type SystemBars = (props: { isDark: boolean }) => ReactNode;
