import { getCurrentUnix } from '@/core/clock';
import { useMessages } from '../texts';
import { startOfHalfDay, startOfParkDay } from './parkTime';

/**
 * The start of today at the parks. Whoever reads it is drawn anew at midnight and at noon, when a guest
 * comes back after that, and in another language.
 */
export function useToday() {
  useMessages();
  return startOfParkDay(getCurrentUnix());
}

/** The same, and noon once that is past: by then houses have been left. */
export function useHalfDay() {
  useMessages();
  return startOfHalfDay(getCurrentUnix());
}
