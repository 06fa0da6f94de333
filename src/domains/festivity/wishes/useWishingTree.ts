import { brand } from '@/core/brand';
import { useGetReservation } from '@/records/reservation';
import { getHasOwnApp } from '@/records/rules/ownApp';
import { useUser } from '@/session/userContext';
import { useFestivities } from '@/ui/theme/festivities';
import { isTreeOpen } from './rules/isTreeOpen';

/** In December the guests of a stay hang a wish into the park's tree. */
export function useWishingTree({
  bookingReference,
}: {
  bookingReference?: string | undefined;
} = {}) {
  const { christmas } = useFestivities();
  const { isLoggedIn } = useUser();
  const { data: booking } = useGetReservation({ includeMeta: false });
  const { hasOwnApp } = getHasOwnApp(brand, booking?.parkCode);
  // A wish belongs to the stay for which it is made: another one's page has no tree.
  const isMeant = !bookingReference || bookingReference === booking?.bookingReference;
  return {
    wishingTreeEnabled:
      isMeant && isTreeOpen({ booking, isChristmas: christmas, hasOwnApp, isLoggedIn }),
  };
}
