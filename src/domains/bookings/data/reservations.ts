import { brand } from '@/app/core/brand';
import { now } from '@/app/core/clock';
import { useAuthorizedQuery } from '@/app/data/authorizedQuery';
import { useCulture } from '@/app/i18n/CultureProvider';
import { getStartOfDay } from '@/app/i18n/dates/arithmetic';
import { useUser } from '@/app/session/userContext';
import { getReservationSets } from '../rules/reservationSets';
import { useDemoBookings } from './demoBookings';
import { reservationsQuery } from './records';

/** The cache key, by which signing out finds these entries. */
export const key = 'getreservationsets';

const THREE_DAYS = 3 * 24 * 60 * 60 * 1000;

/** The signed-in guest's bookings: active, past and cancelled. */
export function useGetReservations() {
  const { token } = useUser();
  const { languageCode = 'nl' } = useCulture();
  const demo = useDemoBookings();
  return useAuthorizedQuery({
    clientEndpoint: 'booking',
    cacheKey: key,
    cacheParams: { brand, languageCode, metaReservations: '' },
    query: reservationsQuery,
    outputKey: 'reservations',
    variables: { uuid: token, brand, languageCode, includeCancelled: true, includePast: true },
    options: { gcTime: THREE_DAYS },
    mock: demo.sets,
    mutateBeforeCache: answer => {
      const seconds = Math.floor(now() / 1000);
      const bookings = answer.filter(item => item !== null);
      const shared = { active: [], past: [] };
      return getReservationSets(bookings, shared, getStartOfDay(seconds), seconds);
    },
  });
}
