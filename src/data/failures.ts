import { isTimeOut, NoResponseError } from '@/services/client';
import { RenewalFailed } from '@/session/refreshManager';

/** Screens tell failures apart by these texts. */
export const REACT_QUERY_EXCEPTION_OFFLINE = 'NO INTERNET';
export const REACT_QUERY_EXCEPTION_DEMO = 'DEMO MODUS';
export const useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED = 'NOT AUTHORIZED';

/** A failure's text: some are thrown as the text itself, some as an error that carries it. */
export function failureText(failure: unknown): string {
  if (typeof failure === 'string') return failure;
  return failure instanceof Error ? failure.message : '';
}

/** The guest already knows: a popup, an alert or the sign-in stands on the screen. */
export const isAlreadyShown = (failure: unknown) =>
  [
    REACT_QUERY_EXCEPTION_OFFLINE,
    REACT_QUERY_EXCEPTION_DEMO,
    useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED,
  ].includes(failureText(failure));

/**
 * The answer to a change was lost: nobody knows whether it is made. The guest is told so, with the
 * texts "app.general.perhapsDone", before the same order goes out twice.
 */
export const isUnconfirmed = (failure: unknown) => failure instanceof NoResponseError;

const isRefused = (failure: unknown) => failure instanceof RenewalFailed && failure.refused;

/**
 * Until the guest signs in again, each further try would end in the same way. While the sign-in holds, it was
 * the service that went wrong.
 */
export const needsSignIn = (failure: unknown, isAuthorized: boolean) =>
  !isAuthorized &&
  (isRefused(failure) || failureText(failure) === useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED);

const hasTimedOut = (failure: unknown) =>
  isTimeOut(failure) || (failure instanceof RenewalFailed && failure.isTimeOut);

/** How often a query is tried once more. Who has waited for a service that hangs need not do so again. */
export const retryUpTo = (times: number) => (failures: number, failure: unknown) =>
  failures < times && !hasTimedOut(failure) && !isRefused(failure);

/** What can't be loaded. Most of what fails once is there a second later. */
export const hasFailed = (query: { errorUpdateCount: number; failureCount?: number }) =>
  query.errorUpdateCount > 0 || (query.failureCount ?? 0) > 1;
