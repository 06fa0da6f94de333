import { formatTime } from '@/i18n/dates';
import { startOfParkDay } from '@/i18n/dates/parkTime';
import { format, type Text } from '@/i18n/texts';
import type { ReservationRecord } from '@/records/reservationRecord';

const DAY = 24 * 3600;

interface Stay {
  arrivalDate?: number | null;
  departureDate?: number | null;
}

/**
 * Returns the days on which the guest can leave, in unix seconds: the departure day and the day
 * before. When the departure day has begun, only that day is left.
 */
export function getDepartureDays(departureDate: number | null | undefined, now: number) {
  if (!departureDate) return [];
  const hasBegun = now >= departureDate;
  return hasBegun ? [departureDate] : [startOfParkDay(departureDate, -1), departureDate];
}

/** Returns a text like "You can stay until 10:30". `now` is in unix seconds. */
export function getLeaveText(
  text: Text,
  { departureDate, accommodationShouldLeaveDateTime: latest }: ReservationRecord = {},
  now: number,
) {
  if (latest && now > latest) return text('app.launcher.checkoutNowText.late');
  const day = departureDate && startOfParkDay(departureDate);
  const id =
    day === startOfParkDay(now, 1)
      ? 'app.launcher.checkoutNowText.dayBefore'
      : day === startOfParkDay(now)
        ? 'app.launcher.checkoutNowText'
        : 'app.launcher.checkoutNowText.generic';
  return format(text(id), formatTime(latest));
}

/** Returns whether another booking of the guest starts or continues on the departure day. */
export const hasConnectingStay = ({ departureDate: end }: Stay = {}, active: Stay[] = []) =>
  active.some(
    ({ arrivalDate, departureDate }) =>
      !!arrivalDate && !!end && arrivalDate - end < DAY && (departureDate ?? Infinity) > end,
  );

interface Situation {
  hasCleaningTasks: boolean;
  /** Current time, in unix seconds. */
  now: number;
}

/** Returns the state of the departure tasks. A task that this booking doesn't have is undefined. */
export function getCheckoutTasks(
  { status, unitTypeIndicator, lockType, departureDate }: ReservationRecord = {},
  { hasCleaningTasks, now }: Situation,
) {
  const isCleaned = unitTypeIndicator !== 'CAMPING' && hasCleaningTasks;
  const isAway = status === 'BOOKED' || status === 'PROVISIONAL' || status === 'DEPARTED';
  return {
    cleaning: isCleaned ? { disabled: isAway } : undefined,
    checkout: lockType
      ? {
          isComplete: status === 'DEPARTED',
          /** True from the day before the departure, because the guest can't check out earlier. */
          isOpen: !!departureDate && now > startOfParkDay(departureDate, -1),
          disabled: status !== 'ARRIVED',
        }
      : undefined,
  };
}
