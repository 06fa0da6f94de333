import type { ReportingSdk } from './types';

/** The web build doesn’t report to Firebase, because only developers and testers use it. */
export const reportingSdk: ReportingSdk | null = null;
