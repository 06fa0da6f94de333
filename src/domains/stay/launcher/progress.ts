import type { ReservationRecord } from '@/records/reservationRecord';
import { countTasks, getArrivalTasks } from '@/records/rules/arrivalTasks';

/** Returns the number of open tasks of several bookings, and their average progress. */
export function sumUpTasks(bookings: (ReservationRecord | undefined)[]) {
  const counts = bookings
    .filter(booking => booking !== undefined)
    // The time 0 is before every arrival day. A missing arrival time therefore counts as an open
    // task even after that day. `pitchConfirmed` only affects the check-in, which isn't counted.
    .map(booking => countTasks(getArrivalTasks(booking, { pitchConfirmed: false, now: 0 })));
  const sum = (name: 'blockingTasks' | 'percentageComplete') =>
    counts.reduce((total, count) => total + count[name], 0);
  return {
    blockingTasks: sum('blockingTasks'),
    percentageComplete: Math.round(sum('percentageComplete') / (bookings.length || 1)),
  };
}

/**
 * Returns how much of the departure is done for the given bookings. The steps are the
 * departure time, the cleaning tasks and the check-out.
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
    /**
     * True if the number of open steps isn't higher than the number of bookings. Normally, only the
     * check-outs are open then.
     */
    isReady: done >= bookings.length * (steps - 1),
    hasAllTimes: bookings.length > 0 && withTime === bookings.length,
  };
}
