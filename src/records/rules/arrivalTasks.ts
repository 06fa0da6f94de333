import { startOfParkDay } from '@/i18n/dates/parkTime';
import type { ReservationRecord } from '../reservationRecord';

export type ArrivalTaskId = 'travel-company' | 'ice' | 'arrival-time' | 'payment' | 'checkin-now';

interface Task {
  /** True if the guest has to do the task before the stay can begin. */
  blocking: boolean;
  isComplete: boolean;
  disabled: boolean;
  /** True if it is too late to do the task. */
  isLate: boolean;
}

type ArrivalTask = Task & { id: ArrivalTaskId };

interface Situation {
  /** True if the guest has confirmed in the app that they are at their pitch. */
  pitchConfirmed: boolean;
  /** Current time in unix seconds. */
  now: number;
}

/** Returns whether the accommodation is ready, so that the guest may enter it. */
export const isReady = (
  { accommodationReadyDateTime: ready }: Pick<ReservationRecord, 'accommodationReadyDateTime'>,
  now: number,
) => Boolean(ready) && now >= Number(ready);

/**
 * Returns whether a camping guest has checked in. The status alone isn't enough, because a geofence
 * or the reception can also set it. The guest must have confirmed the pitch in the app, too.
 */
export const isCheckedIn = (status: ReservationRecord['status'], pitchConfirmed: boolean) =>
  pitchConfirmed && (status === 'ARRIVED' || status === 'DEPARTED');

/**
 * Returns the position of a task in the list: first an open payment, then the other open tasks,
 * then the completed ones.
 */
const rank = ({ id, isComplete }: ArrivalTask) => (isComplete ? 2 : id === 'payment' ? 0 : 1);

/**
 * Returns the guest's tasks before the stay, the open ones first. Most tasks are open only if the
 * booking's `checklist` says so. The emergency contact isn't in the checklist, and is open until
 * the booking has an `iceName`.
 */
export function getArrivalTasks(
  booking: ReservationRecord = {},
  { pitchConfirmed, now }: Situation,
): ArrivalTask[] {
  const { checklist, status, arrivalDate } = booking;
  const isOver = status === 'DEPARTED';
  const arrivalIsOver = isOver || (!!arrivalDate && now >= startOfParkDay(arrivalDate, 1));
  const blocking = (id: ArrivalTaskId, isComplete: boolean, isLate = false): ArrivalTask => ({
    id,
    // A blocking task counts in the percentage of completed tasks, and must be done before the
    // check-in. An open task no longer blocks when it is too late to do it.
    blocking: isComplete || !isLate,
    isComplete,
    disabled: isLate,
    isLate,
  });

  const tasks = [
    blocking('travel-company', !checklist?.needsCompanyRegistration),
    blocking('ice', Boolean(booking.iceName)),
    blocking('arrival-time', !checklist?.needsArrivalTime, arrivalIsOver),
  ];
  if (!booking.isOwner) tasks.push(blocking('payment', !checklist?.needsToPay));

  if (booking.featuresEnabled?.checkIn?.manual) {
    const isComplete = isCheckedIn(status, pitchConfirmed);
    const isPrepared = tasks.every(task => task.isComplete || !task.blocking);
    const disabled = !isReady(booking, now) || isOver || isComplete || !isPrepared;
    tasks.push({ id: 'checkin-now', blocking: false, isComplete, disabled, isLate: isOver });
  }
  return tasks.sort((a, b) => rank(a) - rank(b));
}

export function countTasks(tasks: Pick<Task, 'blocking' | 'isComplete' | 'isLate'>[]) {
  const isOpen = ({ isComplete }: (typeof tasks)[number]) => !isComplete;
  const all = tasks.filter(({ blocking }) => blocking);
  const open = all.filter(isOpen);
  return {
    blockingTasksTotal: all.length,
    blockingTasks: open.length,
    /** Percentage of the blocking tasks that are completed, as a whole number. */
    percentageComplete: Math.round((100 * (all.length - open.length)) / all.length),
    pendingTasks: tasks.filter(task => isOpen(task) && !task.isLate).length,
  };
}

/**
 * Returns whether an open task keeps the digital key from working. After the check-in, the key
 * works even if a task is open. A guest with a shared key has no tasks.
 */
export const hasBlockingTask = (booking: ReservationRecord | undefined | null, now: number) =>
  booking?.type !== 'META' &&
  !['ARRIVED', 'DEPARTED'].includes(booking?.status ?? '') &&
  countTasks(getArrivalTasks(booking ?? {}, { pitchConfirmed: false, now })).blockingTasks > 0;
