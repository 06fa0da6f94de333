import type { ReportingSdk } from './types';

/** The web build has no Firebase, because guests never use it. */
export const reportingSdk: ReportingSdk | null = null;
