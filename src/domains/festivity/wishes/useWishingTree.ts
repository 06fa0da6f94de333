import { brand } from '@/core/brand';
import { useGetReservation } from '@/records/reservation';
import { getHasOwnApp } from '@/records/rules/ownApp';
import { useUser } from '@/session/userContext';
import { useFestivities } from '@/ui/theme/festivities';
import { isTreeOpen } from './rules/isTreeOpen';

/** In December the guests of a stay hang a wish into the park's tree. */
export function useWishingTree() {
  const { christmas } = useFestivities();
  const { isLoggedIn } = useUser();
  const { data: booking } = useGetReservation({ includeMeta: false });
  const { hasOwnApp } = getHasOwnApp(brand, booking?.parkCode);
  return {
    wishingTreeEnabled: isTreeOpen({ booking, isChristmas: christmas, hasOwnApp, isLoggedIn }),
  };
}
