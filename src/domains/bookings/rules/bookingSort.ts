import { startOfParkDay } from '@/app/i18n/dates/parkTime';

interface Sortable {
  status?: string | null;
  arrivalDate?: number | null;
  departureDate?: number | null;
}

/** By noon a house has been left, whatever the reception has noted. In seconds, before midnight. */
const NOON = 12 * 3600;

/**
 * The order of the active bookings; the first one is the guest's current booking. Who is here comes
 * first, then by arrival. A stay that is over counts as arriving tomorrow at the earliest: after
 * every one that begins today or goes on.
 */
export function bookingSort(a: Sortable, b: Sortable, now: number): number {
  const tomorrow = startOfParkDay(now, 1);
  const isOver = ({ status, departureDate }: Sortable) =>
    status === 'DEPARTED' || (now >= tomorrow - NOON && (departureDate ?? tomorrow) < tomorrow);
  const key = (booking: Sortable) => [
    booking.status === 'ARRIVED' && !isOver(booking) ? 0 : 1,
    isOver(booking) ? tomorrow : (booking.arrivalDate ?? 0),
    booking.arrivalDate ?? 0,
  ];
  const [left, right] = [key(a), key(b)];
  const level = left.findIndex((value, index) => value !== right[index]);
  return level < 0 ? 0 : (left[level] ?? 0) - (right[level] ?? 0);
}
