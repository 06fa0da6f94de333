import type { ReservationListItem, SharedEntry } from '../data/records';
import { bookingSort } from './bookingSort';

export type BookingEntry = ReservationListItem | SharedEntry;

export interface ReservationSets {
  activeBookings: BookingEntry[];
  pastBookings: BookingEntry[];
  cancelledBookings: BookingEntry[];
}

const latestFirst = (a: BookingEntry, b: BookingEntry) =>
  (b.arrivalDate ?? 0) - (a.arrivalDate ?? 0);

const statusOf = (entry: BookingEntry) => ('status' in entry ? entry.status : undefined);

/**
 * Splits a guest's bookings by the start of today. The shared ones have no status: they are told
 * apart beforehand, by whether they have ended.
 */
export function getReservationSets(
  bookings: ReservationListItem[],
  shared: { active: SharedEntry[]; past: SharedEntry[] },
  startOfToday: number,
  now: number,
): ReservationSets {
  const remaining = (entry: BookingEntry) => statusOf(entry) !== 'CANCELLED' && entry.departureDate;
  const ended = (entry: BookingEntry) => (entry.departureDate ?? 0) < startOfToday;
  return {
    activeBookings: [...shared.active, ...bookings]
      .filter(entry => remaining(entry) && !ended(entry))
      .sort((a, b) => bookingSort(a, b, now)),
    pastBookings: [...shared.past, ...bookings]
      .filter(entry => remaining(entry) && ended(entry))
      .sort(latestFirst),
    cancelledBookings: bookings.filter(({ status }) => status === 'CANCELLED').sort(latestFirst),
  };
}
