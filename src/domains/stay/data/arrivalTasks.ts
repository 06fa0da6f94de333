import { getCurrentUnix } from '@/core/clock';
import { useKeyStatus } from '@/domains/key';
import { useGetReservation } from '@/records/reservation';
import { countTasks, getArrivalTasks } from '@/records/rules/arrivalTasks';
import { useConfirmedCampingSpots } from './ConfirmedCampingSpotsProvider';

/** What is left to do before the arrival, and how much of it. Without a reference the guest's current booking counts. */
export function useArrivalTasks({ bookingReference }: { bookingReference?: string } = {}) {
  const { data: booking } = useGetReservation({ bookingReference, includeMeta: false });
  const { accommodationReady } = useKeyStatus({ bookingReference });
  const { confirmedCampingSpots = [] } = useConfirmedCampingSpots();
  const pitchConfirmed = confirmedCampingSpots.includes(booking?.bookingReference ?? '');
  const now = getCurrentUnix();
  const tasks = getArrivalTasks(booking, { pitchConfirmed, accommodationReady, now });
  return { booking, pitchConfirmed, tasks, ...countTasks(tasks) };
}
