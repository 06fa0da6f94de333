import type { ReservationType } from '../reservationRecord';
import type { BookingEntry } from './reservationSets';

/**
 * Accommodations that were booked together and share one card. A single booking is a group of its
 * own.
 */
export interface GroupedBooking {
  id: string;
  partialReservations: BookingEntry[];
  type?: ReservationType;
}

const combiOf = (entry: BookingEntry) => ('combiReference' in entry && entry.combiReference) || '';

export function getGroupedBookings(bookings: BookingEntry[] = []): GroupedBooking[] {
  const groups: GroupedBooking[] = [];
  for (const entry of bookings) {
    const combi = combiOf(entry);
    const group = combi
      ? groups.find(({ partialReservations }) =>
          partialReservations.some(b => combiOf(b) === combi),
        )
      : undefined;
    if (group) group.partialReservations.push(entry);
    else
      groups.push({
        id: entry.bookingReference ?? '',
        partialReservations: [entry],
        type: entry.type,
      });
  }
  return groups;
}
