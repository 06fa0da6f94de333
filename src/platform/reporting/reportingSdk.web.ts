import type { ReportingSdk } from './types';

/** The web build never reaches guests. */
export const reportingSdk: ReportingSdk | null = null;
