import type { ReservationRecord } from '@/records/reservationRecord';
import { countTasks, getArrivalTasks } from '@/records/rules/arrivalTasks';

/** Of several stays that begin together: what is known to be left, and how far they are on average. */
export function sumUpTasks(bookings: (ReservationRecord | undefined)[]) {
  const counts = bookings
    .filter(booking => booking !== undefined)
    // Only the blocking tasks count here. Those don't depend on where the guest is, or when.
    .map(booking => countTasks(getArrivalTasks(booking, { pitchConfirmed: false, now: 0 })));
  const sum = (name: 'blockingTasks' | 'percentageComplete') =>
    counts.reduce((total, count) => total + count[name], 0);
  return {
    blockingTasks: sum('blockingTasks'),
    percentageComplete: Math.round(sum('percentageComplete') / (bookings.length || 1)),
  };
}

/**
 * How far the guests are with leaving: a time of departure, cleaning up where the park asks for it,
 * and the check-out.
 */
export function getDepartureProgress(
  bookings: (ReservationRecord | undefined)[],
  cleaned: number,
  hasCleaning: boolean,
) {
  const steps = hasCleaning ? 3 : 2;
  const withTime = bookings.filter(booking => booking?.expectedDepartureDate).length;
  const departed = bookings.filter(booking => booking?.status === 'DEPARTED').length;
  const done = withTime + (hasCleaning ? cleaned : 0) + departed;
  return {
    percentage: Math.round((100 * done) / ((bookings.length || 1) * steps)),
    /** Nothing but the check-out itself is left. */
    isReady: done >= bookings.length * (steps - 1),
    hasAllTimes: bookings.length > 0 && withTime === bookings.length,
  };
}
