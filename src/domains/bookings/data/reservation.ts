import { useContext, useEffect } from 'react';
import { brand } from '@/app/core/brand';
import { useAuthorizedQuery } from '@/app/data/authorizedQuery';
import { useCulture } from '@/app/i18n/CultureProvider';
import { setting } from '@/platform/build';
import { remoteConfig } from '@/platform/remoteConfig';
import { getHold } from '../rules/heldBookings';
import { getHasOwnApp } from '../rules/ownApp';
import { useDemoBookings } from './demoBookings';
import { type ReservationRecord, reservationMetaQuery, reservationQuery } from './records';
import { useGetReservations } from './reservations';
import { ParkContext, useSelectPark } from './selectedPark';
import { useMetaReservation } from './sharedBookings';

/** The cache key, by which signing out finds these entries. */
export const key = 'getreservation';

const THREE_DAYS = 3 * 24 * 60 * 60 * 1000;

/** The guest's current booking is asked for again soon, the others only now and then. */
const staleTime = (isCurrent: boolean) =>
  isCurrent
    ? remoteConfig.getNumber('reservation_stale_time_short') ||
      Number(setting('RESERVATION_STALE_TIME_DEFAULT_SHORT'))
    : remoteConfig.getNumber('reservation_stale_time_long') ||
      Number(setting('RESERVATION_STALE_TIME_DEFAULT_LONG'));

const full = { query: reservationQuery, outputKey: 'reservation' } as const;
/** Answers some of the same fields, and is typed as if it answered them all: any may be missing. */
const reduced = {
  query: reservationMetaQuery,
  outputKey: 'reservationMeta',
} as unknown as typeof full;

interface Options {
  bookingReference?: string | null;
  /** False: a booking that the guest holds through a shared key alone counts as none. */
  includeMeta?: boolean;
}

/** One booking; without a number the guest's current one. */
export function useGetReservation({ bookingReference, includeMeta = true }: Options = {}) {
  const { languageCode = 'nl' } = useCulture();
  const selectedPark = useContext(ParkContext);
  const selectPark = useSelectPark();
  const { removeMetaReservation } = useMetaReservation();
  const { data: bookings } = useGetReservations();
  const demo = useDemoBookings();
  const current = bookings?.activeBookings[0]?.bookingReference;
  const reference = bookingReference || current || '';
  const hold = bookings ? getHold(bookings, reference) : 'own';
  const isShared = hold === 'shared';
  // The list knows all that is still worth knowing of a stay that is over; of a shared one it
  // knows nothing but the dates.
  const over = [...(bookings?.pastBookings ?? []), ...(bookings?.cancelledBookings ?? [])].find(
    booking => booking.bookingReference === reference && booking.type !== 'META',
  );
  const variables = { brand, languageCode, bookingReference: reference };

  useEffect(() => {
    remoteConfig.fetchAndActivate().catch(() => {});
  }, []);

  const result = useAuthorizedQuery({
    clientEndpoint: 'booking',
    cacheKey: key,
    cacheParams: variables,
    ...(isShared ? reduced : full),
    variables: isShared ? ({ bookingReference: reference } as typeof variables) : variables,
    allowUnauthorized: isShared,
    options: {
      enabled: reference !== '',
      gcTime: THREE_DAYS,
      staleTime: staleTime(reference === current),
      // All readers of a booking share its entry, so leaving it out is a matter of each reader.
      select: (booking: ReservationRecord) =>
        (includeMeta || booking.type !== 'META' ? booking : undefined) as ReservationRecord,
    },
    mock: demo.find?.(reference),
    preventExecutionAndCacheThisInstead: over as ReservationRecord | undefined,
    mutateBeforeCache: (answer): ReservationRecord => {
      if (!answer.bookingReference) throw new Error('No such booking');
      if (!selectedPark && answer.parkCode && !getHasOwnApp(brand, answer.parkCode).hasOwnApp) {
        selectPark(answer.parkCode);
      }
      return { ...answer, type: isShared ? 'META' : 'FULL' };
    },
  });

  const { refetch } = result;
  useEffect(() => {
    if (hold !== 'both') return;
    removeMetaReservation(reference);
    // What was known of the shared one is only a part of it.
    void refetch({ cancelRefetch: false });
  }, [hold, reference]);

  return result;
}
