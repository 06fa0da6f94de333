import type { AttributionResult } from '@/platform/attribution/types';

/** Handles links of the attribution service. `useDynamicLinks` replaces the empty function. */
export const linkRouter = { processLink(_result: AttributionResult) {} };
