import type { ReactNode } from 'react';

/** White signs in the status bar; in Android's navigation bar signs that suit what lies behind. */
export type SystemBars = (props: { isDark: boolean }) => ReactNode;
