import { editDistance } from '@/core/editDistance';

/** Compares two names and allows typos: one in every four characters, and four at most. */
export function matchName(reference: string, candidate: string) {
  const difference = editDistance(reference.toLowerCase(), candidate.toLowerCase());
  const limit = Math.min(Math.floor(0.25 * [...reference].length), 4);
  return { matches: difference <= limit, difference };
}
