import { isTimeOut, NoResponseError } from '@/services/client';
import { RenewalFailed } from '@/session/refreshManager';

/** Texts that are thrown as errors. Components recognise the reason of an error by them. */
export const REACT_QUERY_EXCEPTION_OFFLINE = 'NO INTERNET';
export const REACT_QUERY_EXCEPTION_DEMO = 'DEMO MODUS';
export const useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED = 'NOT AUTHORIZED';

/**
 * Returns the text of an error. Some errors are thrown as plain texts, others as `Error` objects.
 */
export function failureText(failure: unknown): string {
  if (typeof failure === 'string') return failure;
  return failure instanceof Error ? failure.message : '';
}

/**
 * Returns whether the guest has already seen a popup, an alert or the sign-in screen about the
 * error.
 */
export const isAlreadyShown = (failure: unknown) =>
  [
    REACT_QUERY_EXCEPTION_OFFLINE,
    REACT_QUERY_EXCEPTION_DEMO,
    useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED,
  ].includes(failureText(failure));

/**
 * Returns whether no response has arrived. The mutation may have succeeded, so warn the guest
 * before sending it again.
 */
export const isUnconfirmed = (failure: unknown) => failure instanceof NoResponseError;

const isRefused = (failure: unknown) => failure instanceof RenewalFailed && failure.refused;

/**
 * Returns whether a query can succeed only after the guest has signed in again. While the sign-in is
 * valid, such an error is a fault of the service.
 */
export const needsSignIn = (failure: unknown, isAuthorized: boolean) =>
  !isAuthorized &&
  (isRefused(failure) || failureText(failure) === useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED);

const hasTimedOut = (failure: unknown) =>
  isTimeOut(failure) || (failure instanceof RenewalFailed && failure.isTimeOut);

/**
 * Returns the `retry` option of a query, with at most `times` further attempts. There are none after
 * a timeout, because the guest has waited long enough, or when the sign-in has expired.
 */
export const retryUpTo = (times: number) => (failures: number, failure: unknown) =>
  failures < times && !hasTimedOut(failure) && !isRefused(failure);

/**
 * Returns whether a query has failed for good, or at least twice in a row. A single error doesn't
 * count, because the next attempt usually succeeds.
 */
export const hasFailed = (query: { errorUpdateCount: number; failureCount?: number }) =>
  query.errorUpdateCount > 0 || (query.failureCount ?? 0) > 1;
