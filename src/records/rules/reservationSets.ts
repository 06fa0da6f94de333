import { startOfParkDay } from '@/i18n/dates/parkTime';
import type { ReservationListItem, SharedEntry } from '../reservationRecord';
import { sortByRelevance } from './bookingPriority';

export type BookingEntry = ReservationListItem | SharedEntry;

export interface ReservationSets {
  activeBookings: BookingEntry[];
  pastBookings: BookingEntry[];
  cancelledBookings: BookingEntry[];
}

const latestFirst = (a: BookingEntry, b: BookingEntry) =>
  (b.arrivalDate ?? 0) - (a.arrivalDate ?? 0);

const statusOf = (entry: BookingEntry) => ('status' in entry ? entry.status : undefined);

/** Returns the most relevant active booking. The app treats it as the guest's current booking. */
export const getActiveReservation = (sets?: Pick<ReservationSets, 'activeBookings'>) =>
  sets?.activeBookings[0];

/**
 * Splits the guest's own and shared bookings into active, past and cancelled ones. `now` is in unix
 * seconds.
 */
export function getReservationSets(
  bookings: ReservationListItem[],
  shared: SharedEntry[],
  now: number,
  /** References of the shared bookings that are still valid. */
  confirmed = shared.map(({ bookingReference }) => bookingReference),
): ReservationSets {
  const startOfToday = startOfParkDay(now);
  const remaining = [...shared, ...bookings].filter(
    entry => entry.departureDate && statusOf(entry) !== 'CANCELLED',
  );
  const isOver = ({ departureDate }: BookingEntry) => (departureDate ?? 0) < startOfToday;
  const active = remaining.filter(entry => !isOver(entry));
  const stands = ({ bookingReference }: BookingEntry) => confirmed.includes(bookingReference ?? '');
  return {
    activeBookings: sortByRelevance(active, now, stands),
    pastBookings: remaining.filter(isOver).sort(latestFirst),
    cancelledBookings: bookings.filter(({ status }) => status === 'CANCELLED').sort(latestFirst),
  };
}
