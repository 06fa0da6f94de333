import { brand } from '@/app/core/brand';
import { getCurrentUnix } from '@/app/core/clock';
import { useAuthorizedQuery } from '@/app/data/authorizedQuery';
import { useCulture } from '@/app/i18n/CultureProvider';
import { getStartOfToday } from '@/app/i18n/dates';
import { useUser } from '@/app/session/userContext';
import { getReservationSets, type ReservationSets } from '../rules/reservationSets';
import { useDemoBookings } from './demoBookings';
import { reservationsQuery } from './records';
import { useSharedEntries } from './sharedBookings';

/** The cache key, by which signing out finds these entries. */
export const key = 'getreservationsets';

const THREE_DAYS = 3 * 24 * 60 * 60 * 1000;

/** The guest's bookings, own and shared ones: active, past and cancelled. */
export function useGetReservations() {
  const { token, isLoggedIn } = useUser();
  const { languageCode = 'nl' } = useCulture();
  const shared = useSharedEntries();
  const demo = useDemoBookings();
  // A guest who is not signed in has the shared ones alone, and nobody to ask.
  const sharedOnly: ReservationSets | undefined =
    !isLoggedIn && shared.length > 0
      ? { activeBookings: shared, pastBookings: [], cancelledBookings: [] }
      : undefined;

  return useAuthorizedQuery({
    clientEndpoint: 'booking',
    cacheKey: key,
    cacheParams: {
      brand,
      languageCode,
      metaReservations: shared.map(({ bookingReference }) => bookingReference).join(),
    },
    query: reservationsQuery,
    outputKey: 'reservations',
    variables: { uuid: token, brand, languageCode, includeCancelled: true, includePast: true },
    options: {
      gcTime: THREE_DAYS,
      ...(sharedOnly && { initialData: sharedOnly, placeholderData: sharedOnly }),
    },
    mock: demo.sets,
    mutateBeforeCache: answer => {
      const bookings = answer.filter(item => item !== null);
      return getReservationSets(bookings, shared, getStartOfToday(), getCurrentUnix());
    },
  });
}
