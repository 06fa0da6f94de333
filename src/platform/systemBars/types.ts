import type { ReactNode } from 'react';

/**
 * Makes the icons in the status bar white. The icons in Android’s navigation bar are white if
 * `isDark` is true, and otherwise dark.
 */
export type SystemBars = (props: { isDark: boolean }) => ReactNode;
