import { getCurrentUnix } from '@/core/clock';
import { useMessages } from '../texts';
import { startOfHalfDay, startOfParkDay } from './parkTime';

/**
 * Returns the start of today at the parks. `useMessages` re-renders the component at midnight,
 * because `CultureProvider` replaces the messages when a new day begins.
 */
export function useToday() {
  useMessages();
  return startOfParkDay(getCurrentUnix());
}

/**
 * Returns the last midnight or noon at the parks. The component re-renders at both times. Noon
 * matters, because guests must have left their accommodation by then.
 */
export function useHalfDay() {
  useMessages();
  return startOfHalfDay(getCurrentUnix());
}
