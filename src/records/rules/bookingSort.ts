import { startOfParkDay } from '@/i18n/dates/parkTime';

interface Sortable {
  status?: string | null;
  arrivalDate?: number | null;
}

/**
 * The order of the active bookings; the first one is the guest's current booking. Who is here comes
 * first, then by arrival. Who has checked out counts as arriving tomorrow at the earliest: after
 * everybody who arrives today.
 */
export function bookingSort(a: Sortable, b: Sortable, now: number): number {
  const tomorrow = startOfParkDay(now, 1);
  const key = ({ status, arrivalDate }: Sortable) => [
    status === 'ARRIVED' ? 0 : 1,
    status === 'DEPARTED' ? tomorrow : (arrivalDate ?? 0),
    arrivalDate ?? 0,
  ];
  const [left, right] = [key(a), key(b)];
  const level = left.findIndex((value, index) => value !== right[index]);
  return level < 0 ? 0 : (left[level] ?? 0) - (right[level] ?? 0);
}
