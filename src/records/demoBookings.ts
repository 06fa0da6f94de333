import { useContext, useMemo } from 'react';
import { getCurrentUnix } from '@/core/clock';
import { useTestSettings } from '@/records/demo/testSettings';
import { useUser } from '@/session/userContext';
import { useSharedEntries } from './MetaReservationProvider';
import { ParkContext } from './ParkProvider';
import type { ReservationListItem, ReservationRecord } from './reservationRecord';
import { getReservationSets, type ReservationSets } from './rules/reservationSets';

const isOwn = ({ type }: ReservationRecord) => type !== 'META';

/** The bookings of a demo build, in whose place no service is asked. They lie at the selected park. */
export function useDemoBookings() {
  const { demoMode, isLoggedIn } = useUser();
  const { mockReservations, demoReservationOverrides: overrides } = useTestSettings();
  const park = useContext(ParkContext);
  const shared = useSharedEntries();

  return useMemo(() => {
    if (!demoMode) return {};
    const all = mockReservations.map(booking =>
      park && isOwn(booking) ? { ...booking, parkCode: park } : booking,
    );
    const [first, ...rest] = isLoggedIn ? all.filter(isOwn) : [];
    const listed = (first ? [{ ...first, ...overrides }, ...rest] : []) as ReservationListItem[];
    return {
      sets: getReservationSets(listed, shared, getCurrentUnix()),
      find(reference: string): ReservationRecord | undefined {
        const booking = all.find(({ bookingReference }) => bookingReference === reference);
        return booking && { type: 'FULL', ...booking, ...overrides };
      },
    } satisfies { sets: ReservationSets; find: unknown };
  }, [demoMode, isLoggedIn, mockReservations, overrides, park, shared]);
}
