import type { ReactNode } from 'react';

/**
 * Makes the icons in the status bar white. Those in Android’s navigation bar are light if `isDark`
 * is true, and dark otherwise.
 */
export type SystemBars = (props: { isDark: boolean }) => ReactNode;
