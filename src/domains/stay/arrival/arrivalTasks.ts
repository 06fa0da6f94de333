import { getCurrentUnix } from '@/core/clock';
import { useMinute } from '@/core/useMinute';
import { useGetReservation } from '@/records/reservation';
import { countTasks, getArrivalTasks } from '@/records/rules/arrivalTasks';
import { useConfirmedCampingSpots } from './ConfirmedCampingSpotsProvider';

/** What is left to do before the arrival, and how much of it. Without a reference it is about the own stay of now. */
export function useArrivalTasks({ bookingReference }: { bookingReference?: string } = {}) {
  const { data: booking } = useGetReservation({ bookingReference, includeMeta: false });
  const { confirmedCampingSpots = [] } = useConfirmedCampingSpots();
  const pitchConfirmed = confirmedCampingSpots.includes(booking?.bookingReference ?? '');
  // A pitch gets ready while the guest looks on.
  useMinute();
  const tasks = getArrivalTasks(booking, { pitchConfirmed, now: getCurrentUnix() });
  return { booking, pitchConfirmed, tasks, ...countTasks(tasks) };
}
