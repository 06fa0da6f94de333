import { getCurrentUnix } from '@/core/clock';
import { useMessages } from '../texts';
import { startOfParkDay } from './parkTime';

/**
 * The start of today at the parks. Whoever reads it is drawn anew for a guest who comes back on another
 * day, and in another language.
 */
export function useToday() {
  useMessages();
  return startOfParkDay(getCurrentUnix());
}
