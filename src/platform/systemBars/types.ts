import type { ReactNode } from 'react';

/**
 * Sets white icons in the status bar, and icons with enough contrast in Android’s navigation bar.
 */
export type SystemBars = (props: { isDark: boolean }) => ReactNode;
