import { useContext } from 'react';
import { brand } from '@/app/core/brand';
import { useAuthorizedQuery } from '@/app/data/authorizedQuery';
import { useCulture } from '@/app/i18n/CultureProvider';
import { setting } from '@/platform/build';
import { remoteConfig } from '@/platform/remoteConfig';
import { getHasOwnApp } from '../rules/ownApp';
import { useDemoBookings } from './demoBookings';
import { type ReservationRecord, reservationQuery } from './records';
import { useGetReservations } from './reservations';
import { ParkContext, useSelectPark } from './selectedPark';

/** The cache key, by which signing out finds these entries. */
export const key = 'getreservation';

const THREE_DAYS = 3 * 24 * 60 * 60 * 1000;

/** The guest's current booking is asked for again soon, the others only now and then. */
const staleTime = (current: boolean) =>
  current
    ? remoteConfig.getNumber('reservation_stale_time_short') ||
      Number(setting('RESERVATION_STALE_TIME_DEFAULT_SHORT'))
    : remoteConfig.getNumber('reservation_stale_time_long') ||
      Number(setting('RESERVATION_STALE_TIME_DEFAULT_LONG'));

/** One booking; without a number the guest's current one. */
export function useGetReservation({ bookingReference }: { bookingReference?: string | null } = {}) {
  const { languageCode = 'nl' } = useCulture();
  const selectedPark = useContext(ParkContext);
  const selectPark = useSelectPark();
  const { data: bookings } = useGetReservations();
  const demo = useDemoBookings();
  const current = bookings?.activeBookings[0]?.bookingReference;
  const reference = bookingReference || current || '';
  // The list knows all that is still worth knowing of a stay that is over.
  const over = [...(bookings?.pastBookings ?? []), ...(bookings?.cancelledBookings ?? [])].find(
    booking => booking.bookingReference === reference,
  );

  return useAuthorizedQuery({
    clientEndpoint: 'booking',
    cacheKey: key,
    cacheParams: { brand, languageCode, bookingReference: reference },
    query: reservationQuery,
    outputKey: 'reservation',
    variables: { brand, languageCode, bookingReference: reference },
    options: {
      enabled: reference !== '',
      gcTime: THREE_DAYS,
      staleTime: staleTime(reference === current),
    },
    mock: demo.find?.(reference),
    preventExecutionAndCacheThisInstead: over as ReservationRecord | undefined,
    mutateBeforeCache: (answer): ReservationRecord => {
      if (!answer.bookingReference) throw new Error('No such booking');
      if (!selectedPark && answer.parkCode && !getHasOwnApp(brand, answer.parkCode).hasOwnApp) {
        selectPark(answer.parkCode);
      }
      return { ...answer, type: 'FULL' };
    },
  });
}
