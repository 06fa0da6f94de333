import { useMemo } from 'react';
import { getCurrentUnix } from '@/core/clock';
import { useTestSettings } from '@/records/demo/testSettings';
import { useUser } from '@/session/userContext';
import { isOwn, useDemoRecords } from './demoRecords';
import { useSharedEntries } from './MetaReservationProvider';
import type { ReservationListItem, ReservationRecord } from './reservationRecord';
import { getReservationSets, type ReservationSets } from './rules/reservationSets';

interface DemoBookings {
  sets?: ReservationSets;
  find?(reference: string): ReservationRecord | undefined;
}

/** Returns the bookings of a demo build. In other builds, the returned object is empty. */
export function useDemoBookings(): DemoBookings {
  const { isLoggedIn } = useUser();
  const { demoReservationOverrides: overrides } = useTestSettings();
  const records = useDemoRecords();
  const shared = useSharedEntries();

  return useMemo(() => {
    if (!records) return {};
    const [first, ...rest] = isLoggedIn ? records.all.filter(isOwn) : [];
    const listed = (first ? [{ ...first, ...overrides }, ...rest] : []) as ReservationListItem[];
    return { sets: getReservationSets(listed, shared, getCurrentUnix()), find: records.find };
  }, [records, isLoggedIn, overrides, shared]);
}
