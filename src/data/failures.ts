import { isTimeOut, NoResponseError } from '@/services/client';
import { RenewalFailed } from '@/session/refreshManager';

/** These texts are thrown as errors, so that components can recognise the reason. */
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
 * Returns whether the app has already told the guest about the error, in a popup, an alert or the
 * sign-in screen.
 */
export const isAlreadyShown = (failure: unknown) =>
  [
    REACT_QUERY_EXCEPTION_OFFLINE,
    REACT_QUERY_EXCEPTION_DEMO,
    useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED,
  ].includes(failureText(failure));

/**
 * Returns whether a mutation failed because no response arrived. It may have succeeded all the
 * same, so warn the guest before sending it again.
 */
export const isUnconfirmed = (failure: unknown) => failure instanceof NoResponseError;

const isRefused = (failure: unknown) => failure instanceof RenewalFailed && failure.refused;

/**
 * Returns whether the guest has to sign in again after a query has failed with this error. The
 * result is false while `isAuthorized` is true, because the sign-in is then still valid.
 */
export const needsSignIn = (failure: unknown, isAuthorized: boolean) =>
  !isAuthorized &&
  (isRefused(failure) || failureText(failure) === useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED);

const hasTimedOut = (failure: unknown) =>
  isTimeOut(failure) || (failure instanceof RenewalFailed && failure.isTimeOut);

/**
 * Returns the `retry` option of a query, which allows `times` retries. There is no retry after a
 * timeout, because the guest has waited long enough. An expired sign-in isn't retried either,
 * because only the guest can renew it.
 */
export const retryUpTo = (times: number) => (failures: number, failure: unknown) =>
  failures < times && !hasTimedOut(failure) && !isRefused(failure);

/**
 * Returns whether a query has ended with an error, or at least two attempts in a row have failed.
 * Call this function only while the query has no data, because `errorUpdateCount` also counts
 * errors before the last success.
 */
export const hasFailed = (query: { errorUpdateCount: number; failureCount?: number }) =>
  query.errorUpdateCount > 0 || (query.failureCount ?? 0) > 1;
