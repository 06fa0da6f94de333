import { useEffect, useEffectEvent } from 'react';
import { useGetReservations } from '@/records/reservations';
import { useUser } from '@/session/userContext';
import { useGetProfile } from '../../data/profile';
import type { LoginErrorType } from '../../rules/loginErrors';
import { ProgressView } from '../progress/ProgressView';
import { iconStep } from '../progress/stepIcons';
import { useCompletedSteps } from '../progress/useCompletedSteps';

/**
 * Time after which the guest can close the bottom sheet although the data is still loading, in
 * milliseconds.
 */
export const CLOSEABLE_DELAY_MS = 15_000;

const steps = [iconStep('login'), iconStep('profile'), iconStep('bookings')];

interface Props {
  onCompleted: () => void;
  setCloseable: (isCloseable: boolean) => void;
  loginFailed: (error: LoginErrorType) => void;
}

/** Shows the progress while the token, the profile and the bookings load. */
export function LoginDataFetching({ onCompleted, setCloseable, loginFailed }: Props) {
  const { isLoggedIn, demoMode } = useUser();
  const profile = useGetProfile();
  const bookings = useGetReservations();
  const { completed, complete } = useCompletedSteps();

  const hasProfile = isLoggedIn && profile.isSuccess;
  const hasBookings = hasProfile && bookings.isSuccess;
  useEffect(() => {
    if (demoMode) return;
    if (isLoggedIn) complete(1);
    if (hasProfile) complete(2);
    if (hasBookings) complete(3);
  }, [complete, demoMode, isLoggedIn, hasProfile, hasBookings]);

  useEffect(() => {
    if (!demoMode) return;
    // Demo builds have no backend services, so the steps have fixed times.
    const timers = [2000, 6000, 10_000].map((start, index) =>
      setTimeout(complete, start, index + 1),
    );
    return () => timers.forEach(clearTimeout);
  }, [complete, demoMode]);

  // Returns whether all attempts to load the query have failed. An error from before the sign-in
  // doesn’t count.
  const hasFailed = (query: { isFetchedAfterMount: boolean; isError: boolean }) =>
    query.isFetchedAfterMount && query.isError;
  const failure = hasFailed(profile)
    ? 'fetching_profile_failed'
    : hasFailed(bookings)
      ? 'fetching_bookings_failed'
      : undefined;
  const fail = useEffectEvent(loginFailed);
  useEffect(() => {
    if (failure) fail(failure);
  }, [failure]);

  useEffect(() => {
    const timer = setTimeout(setCloseable, CLOSEABLE_DELAY_MS, true);
    return () => clearTimeout(timer);
  }, [setCloseable]);

  return (
    <ProgressView
      testID="login-datafetching"
      steps={steps}
      completed={completed}
      texts={[
        'app.login.dataFetching.login',
        'app.login.dataFetching.profile',
        'app.login.dataFetching.bookings',
        'app.login.dataFetching.success',
      ]}
      onComplete={onCompleted}
    />
  );
}
