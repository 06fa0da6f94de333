import type { AttributionResult } from '@/platform/attribution/types';

/**
 * Handles links from the attribution service. `processLink` does nothing until `useDynamicLinks`
 * replaces it.
 */
export const linkRouter = { processLink(_result: AttributionResult) {} };
