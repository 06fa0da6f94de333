import type { ReportingKit } from './types';

/** The web build never reaches guests. */
export const kit: ReportingKit | null = null;
