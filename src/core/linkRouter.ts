import type { AttributionResult } from '@/platform/attribution/types';

/** Answers a link of the attribution service. The watcher of the links fills it. */
export const linkRouter = { processLink(_result: AttributionResult) {} };
