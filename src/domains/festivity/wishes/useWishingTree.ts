import { brand } from '@/core/brand';
import { useGetReservation } from '@/records/reservation';
import { getHasOwnApp } from '@/records/rules/ownApp';
import { useUser } from '@/session/userContext';
import { useFestivities } from '@/ui/theme/festivities';
import { isTreeOpen } from './rules/isTreeOpen';

/**
 * Returns whether the wishing tree is available for a booking. Without a `bookingReference`, the
 * function checks the current booking.
 */
export function useWishingTree({
  bookingReference,
}: {
  bookingReference?: string | undefined;
} = {}) {
  const { christmas } = useFestivities();
  const { isLoggedIn } = useUser();
  const { data: booking } = useGetReservation({ includeMeta: false });
  const { hasOwnApp } = getHasOwnApp(brand, booking?.parkCode);
  // Other bookings have no wishing tree, because a guest can make a wish only for the current
  // booking.
  const isMeant = !bookingReference || bookingReference === booking?.bookingReference;
  return {
    wishingTreeEnabled:
      isMeant && isTreeOpen({ booking, isChristmas: christmas, hasOwnApp, isLoggedIn }),
  };
}
