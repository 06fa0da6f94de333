import type { ReactNode } from 'react';

/**
 * Sets the colour of the icons in the system bars. The status bar always has white icons. Android’s
 * navigation bar has white icons in dark mode (`isDark`), and otherwise dark icons.
 */
export type SystemBars = (props: { isDark: boolean }) => ReactNode;
