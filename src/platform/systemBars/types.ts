import type { ReactNode } from 'react';

/**
 * Makes the icons in the status bar white. `isDark` is true if Android’s navigation bar is dark. Its
 * icons are then light, and otherwise dark.
 */
export type SystemBars = (props: { isDark: boolean }) => ReactNode;
