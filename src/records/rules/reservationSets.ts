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

/** The one that the app is about: the guest's current booking. */
export const getActiveReservation = (sets?: Pick<ReservationSets, 'activeBookings'>) =>
  sets?.activeBookings[0];

/** Splits a guest's bookings, own and shared ones, by the start of today at the parks. */
export function getReservationSets(
  bookings: ReservationListItem[],
  shared: SharedEntry[],
  now: number,
  /** The shared ones that stand. */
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
