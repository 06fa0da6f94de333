import { useQueryClient } from '@tanstack/react-query';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { reservationsKey } from '@/app/records/reservations';
import { findNewBooking, referencesOf } from '@/app/records/rules/newBooking';
import type { ReservationSets } from '@/app/records/rules/reservationSets';
import { useUser } from '@/app/session/userContext';
import { BookingsOnboardingContext } from './attached';

/** Tells of a booking that the guest's list shows for the first time. */
export function useNewBookings() {
  const queryClient = useQueryClient();
  const { token, demoMode, userState } = useUser();
  const { setNewBooking } = useContext(BookingsOnboardingContext);
  const known = useRef<Set<unknown>>(undefined);
  const hasStarted = useRef(false);

  // Under any language and any set of shared bookings: an old booking is new for neither.
  const remember = useEffectEvent(() => {
    const lists = queryClient
      .getQueriesData<ReservationSets>({ queryKey: [reservationsKey, { token }] })
      .flatMap(([, sets]) => (sets ? [referencesOf(sets)] : []));
    // A guest who was signed in before the start has seen them all, even if no list was kept.
    known.current = lists.length > 0 || hasStarted.current ? new Set(lists.flat()) : undefined;
  });
  useEffect(() => remember(), [token]);
  useEffect(() => {
    // After the look above: the start may bring the guest and its own end at once.
    hasStarted.current = userState !== 'initial';
  }, [userState]);

  const compare = useEffectEvent((sets: ReservationSets) => {
    const found = known.current && findNewBooking(sets, known.current);
    known.current = new Set([...(known.current ?? []), ...referencesOf(sets)]);
    if (found) setNewBooking(found);
  });
  useEffect(() => {
    if (demoMode) return;
    return queryClient.getQueryCache().subscribe(event => {
      const isAnswer = event.type === 'updated' && event.action.type === 'success';
      if (isAnswer && event.query.queryKey[0] === reservationsKey) compare(event.query.state.data);
    });
  }, [queryClient, demoMode]);
}
