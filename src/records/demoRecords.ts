import { useContext, useMemo } from 'react';
import { useTestSettings } from '@/records/demo/testSettings';
import { useUser } from '@/session/userContext';
import { ParkContext } from './ParkProvider';
import type { ReservationRecord } from './reservationRecord';

export const isOwn = ({ type }: ReservationRecord) => type !== 'META';

/**
 * Returns the mock bookings of a demo build, which has no backend services. The guest's own
 * bookings are always at the selected park. In other builds, the result is undefined.
 */
export function useDemoRecords() {
  const { demoMode } = useUser();
  const { mockReservations, demoReservationOverrides: overrides } = useTestSettings();
  const park = useContext(ParkContext);

  return useMemo(() => {
    if (!demoMode) return;
    const all = mockReservations.map(booking =>
      park && isOwn(booking) ? { ...booking, parkCode: park } : booking,
    );
    return {
      all,
      find(reference: string): ReservationRecord | undefined {
        const booking = all.find(({ bookingReference }) => bookingReference === reference);
        return booking && { type: 'FULL', ...booking, ...overrides };
      },
    };
  }, [demoMode, mockReservations, overrides, park]);
}
