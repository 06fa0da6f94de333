import { useFestivities } from '@/app/components/theme/festivities';
import { brand } from '@/app/core/brand';
import { useGetReservation } from '@/app/records/reservation';
import { getHasOwnApp } from '@/app/records/rules/ownApp';
import { useUser } from '@/app/session/userContext';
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
