import { useContext, useMemo } from 'react';
import { useTestSettings } from '@/records/demo/testSettings';
import { useUser } from '@/session/userContext';
import { ParkContext } from './ParkProvider';
import type { ReservationRecord } from './reservationRecord';

export const isOwn = ({ type }: ReservationRecord) => type !== 'META';

/** All that a demo build knows of its bookings, in whose place no service is asked. They lie at the selected park. */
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
