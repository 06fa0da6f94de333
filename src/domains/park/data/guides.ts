import { useEffect, useState } from 'react';
import { getCurrentUnix } from '@/core/clock';
import { present, useParkQuery } from '@/data/parkService';
import { useListedPark, useParkCulture } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';
import { park, type ResultOf } from '@/services/graphql';
import { useUser } from '@/session/userContext';
import { dummyGuides } from '../rules/demoGuides';
import { getGuidesBasedOnBooking, nameThePark, orderGuides } from '../rules/guides';
import { useReadGuides } from './readGuides';

const guidesQuery = park(`
  query guides($parkCode: String!, $cultureCode: String!) {
    guides(parkCode: $parkCode, cultureCode: $cultureCode) {
      id superTitle title image sortOrder unitTypes fromArrivalDay fromDepartureDay
      isRelatedToBooking
      slides { id superTitle title image text link { url text } }
    }
  }
`);

export type ServerGuide = NonNullable<ResultOf<typeof guidesQuery>['guides']>[number] & {
  /** Reference of the booking for which the app shows the guide. */
  bookingReference?: string;
};
export type ServerGuideSlide = NonNullable<ServerGuide['slides']>[number];

/**
 * Delay before the list of guides is sorted again after the guest has opened a guide, in
 * milliseconds. By then, the open guide covers the list, so the guest doesn't see the change.
 */
const COVERED = 500;

function useSettled<T>(value: T) {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), COVERED);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}

/** Returns all guides of the park of the current booking. */
export function useGetGuides() {
  const { isLoggedIn, demoMode } = useUser();
  const { data: booking } = useGetReservation();
  const parkCode = booking?.parkCode ?? '';
  const cultureCode = useParkCulture();
  return useParkQuery({
    cacheKey: 'getGuides',
    query: guidesQuery,
    outputKey: 'guides',
    variables: { parkCode, cultureCode },
    read: present,
    options: { enabled: isLoggedIn && !demoMode && parkCode !== '' },
  });
}

/** Returns the guides for the current booking and day, in the order in which they are shown. */
export function useGuides(): ServerGuide[] {
  const { isLoggedIn, demoMode } = useUser();
  const { data: booking } = useGetReservation();
  const listed = useListedPark({ parkCode: booking?.parkCode });
  const readGuides = useSettled(useReadGuides().readGuides);
  const { data: guides } = useGetGuides();

  if (!isLoggedIn) return [];
  if (demoMode) return dummyGuides;
  if (!guides || !booking) return [];
  const bookingReference = booking.bookingReference ?? undefined;
  const suitable = getGuidesBasedOnBooking(guides, booking, getCurrentUnix());
  const named = suitable.map(guide => ({
    ...nameThePark(guide, listed?.name ?? 'park'),
    bookingReference,
  }));
  return orderGuides(named, readGuides);
}
