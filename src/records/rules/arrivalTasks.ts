import { startOfParkDay } from '@/i18n/dates/parkTime';
import type { ReservationRecord } from '../reservationRecord';

export type ArrivalTaskId = 'travel-company' | 'ice' | 'arrival-time' | 'payment' | 'checkin-now';

interface Task {
  /** The stay can't begin without it. */
  blocking: boolean;
  isComplete: boolean;
  disabled: boolean;
  /** Nobody can do it any more. */
  isLate: boolean;
}

type ArrivalTask = Task & { id: ArrivalTaskId };

interface Situation {
  /** The guest has confirmed on this device to stand at the pitch. */
  pitchConfirmed: boolean;
  /** Unix seconds. */
  now: number;
}

/** The guest may come in. */
export const isReady = (
  { accommodationReadyDateTime: ready }: Pick<ReservationRecord, 'accommodationReadyDateTime'>,
  now: number,
) => Boolean(ready) && now >= Number(ready);

/** A reception or a geofence may check a guest in. The pitch only the guest can confirm. */
export const isCheckedIn = (status: ReservationRecord['status'], pitchConfirmed: boolean) =>
  pitchConfirmed && (status === 'ARRIVED' || status === 'DEPARTED');

/** What is open comes first, and of that the payment. What is done goes last. */
const rank = ({ id, isComplete }: ArrivalTask) => (isComplete ? 2 : id === 'payment' ? 0 : 1);

/** What the guest has to do before the stay. Without a booking the emergency contact is missing. */
export function getArrivalTasks(
  booking: ReservationRecord = {},
  { pitchConfirmed, now }: Situation,
): ArrivalTask[] {
  const { checklist, status, arrivalDate } = booking;
  const isOver = status === 'DEPARTED';
  const arrivalIsOver = isOver || (!!arrivalDate && now >= startOfParkDay(arrivalDate, 1));
  const blocking = (id: ArrivalTaskId, isComplete: boolean, isLate = false): ArrivalTask => ({
    id,
    // Who arrives after midnight can't do any more what was due by then.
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
    /** Of the blocking tasks, as a whole number. */
    percentageComplete: Math.round((100 * (all.length - open.length)) / all.length),
    pendingTasks: tasks.filter(task => isOpen(task) && !task.isLate).length,
  };
}

/**
 * Until it is done the booking's key opens no door. Who has come, and perhaps gone, has done all that it
 * takes; who holds a friend's key has nothing to do.
 */
export const hasBlockingTask = (booking: ReservationRecord | undefined | null, now: number) =>
  booking?.type !== 'META' &&
  !['ARRIVED', 'DEPARTED'].includes(booking?.status ?? '') &&
  countTasks(getArrivalTasks(booking ?? {}, { pitchConfirmed: false, now })).blockingTasks > 0;
