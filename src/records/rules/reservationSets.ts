import { startOfParkDay } from '@/i18n/dates/parkTime';
import type { ReservationListItem, SharedEntry } from '../reservationRecord';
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

/** Splits a guest's bookings, own and shared ones, by the start of today at the parks. */
export function getReservationSets(
  bookings: ReservationListItem[],
  shared: SharedEntry[],
  now: number,
): ReservationSets {
  const startOfToday = startOfParkDay(now);
  const remaining = [...shared, ...bookings].filter(
    entry => entry.departureDate && statusOf(entry) !== 'CANCELLED',
  );
  const isOver = ({ departureDate }: BookingEntry) => (departureDate ?? 0) < startOfToday;
  return {
    activeBookings: remaining
      .filter(entry => !isOver(entry))
      .sort((a, b) => bookingSort(a, b, now)),
    pastBookings: remaining.filter(isOver).sort(latestFirst),
    cancelledBookings: bookings.filter(({ status }) => status === 'CANCELLED').sort(latestFirst),
  };
}

/** The first active booking is what the app is about: never a shared one that is over, or may not exist. */
export function putUnconfirmedLast(sets: ReservationSets, confirmed: string[]): ReservationSets {
  const isUnconfirmed = ({ type, bookingReference }: BookingEntry) =>
    type === 'META' && !confirmed.includes(bookingReference ?? '');
  const { activeBookings } = sets;
  if (!activeBookings.some(isUnconfirmed)) return sets;
  return {
    ...sets,
    activeBookings: [
      ...activeBookings.filter(entry => !isUnconfirmed(entry)),
      ...activeBookings.filter(isUnconfirmed),
    ],
  };
}
