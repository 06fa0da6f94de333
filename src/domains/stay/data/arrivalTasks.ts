import { getCurrentUnix } from '@/app/core/clock';
import { useGetReservation } from '@/app/records/reservation';
import { countTasks, getArrivalTasks } from '@/app/records/rules/arrivalTasks';
import { useKeyStatus } from '@/domains/key';
import { useConfirmedCampingSpots } from './confirmedPitches';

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
