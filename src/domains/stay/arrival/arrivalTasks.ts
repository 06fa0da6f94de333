import { getCurrentUnix } from '@/core/clock';
import { useMinute } from '@/core/useMinute';
import { useGetReservation } from '@/records/reservation';
import { countTasks, getArrivalTasks } from '@/records/rules/arrivalTasks';
import { useConfirmedCampingSpots } from './ConfirmedCampingSpotsProvider';

/**
 * Returns the arrival tasks of a booking and the number of open ones. Without a `bookingReference`,
 * it uses the current booking.
 */
export function useArrivalTasks({ bookingReference }: { bookingReference?: string } = {}) {
  const { data: booking } = useGetReservation({ bookingReference, includeMeta: false });
  const { confirmedCampingSpots = [] } = useConfirmedCampingSpots();
  const pitchConfirmed = confirmedCampingSpots.includes(booking?.bookingReference ?? '');
  // Re-renders every minute, because a pitch can become ready at any time.
  useMinute();
  const tasks = getArrivalTasks(booking, { pitchConfirmed, now: getCurrentUnix() });
  return { booking, pitchConfirmed, tasks, ...countTasks(tasks) };
}
