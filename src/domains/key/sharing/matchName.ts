import { editDistance } from '@/core/editDistance';

/** Forgives a slip of the pen: one in every four letters, four at the most. */
export function matchName(reference: string, candidate: string) {
  const difference = editDistance(reference.toLowerCase(), candidate.toLowerCase());
  const limit = Math.min(Math.floor(0.25 * [...reference].length), 4);
  return { matches: difference <= limit, difference };
}
