import { withTimeout } from '@/platform/withTimeout';
import { isNotAuthorized, NoResponseError, request, ServiceError } from '@/services/client';
import { type ClientEndpoint, endpointUrl } from '@/services/endpoints';
import type { Document } from '@/services/graphql';
import { RenewalFailed } from '@/session/refreshManager';
import { TokenManager } from '@/session/tokenManager';

/**
 * Keys of the mutations for which no response has arrived. They may have succeeded all the same.
 */
const unconfirmed = new Set<string>();

/** Returns whether a mutation with this key may have succeeded although no response arrived. */
export const mayHaveSucceeded = (key: string) => unconfirmed.has(key);

/**
 * Timeout of `readBack` after a failed attempt, in milliseconds. `readBack` checks whether the
 * mutation succeeded although no response arrived.
 */
const READ_BACK_TIMEOUT_MS = 10_000;

/**
 * Timeout of `readBack` when it runs before a mutation is sent again, in milliseconds. This timeout
 * is shorter than `READ_BACK_TIMEOUT_MS`, because `readBack` runs again if the new attempt fails.
 */
const EARLY_READ_BACK_TIMEOUT_MS = 3000;

/**
 * Checks whether a mutation has succeeded although no response arrived. Returns the result of the
 * mutation, or null if it hasn't succeeded. `failure` is the error of the attempt that has just
 * failed. It is undefined when the check runs before a new attempt.
 */
type ReadBack<Result> = (failure?: unknown) => Promise<Result | null | undefined>;

/**
 * Sends a mutation. If no response arrives, `readBack` checks whether the mutation succeeded all
 * the same. When this function is called again with the same `key`, it first repeats the check, so
 * that the mutation isn't sent twice.
 */
export async function sendMutation<Result>(
  key: string,
  send: () => Promise<Result>,
  readBack?: ReadBack<Result>,
): Promise<Result> {
  const check = async (timeout: number, failure?: unknown) =>
    readBack && unconfirmed.has(key)
      ? withTimeout(timeout, readBack(failure)).catch(() => null)
      : null;
  const confirm = (result: Result) => {
    unconfirmed.delete(key);
    return result;
  };

  const earlier = await check(EARLY_READ_BACK_TIMEOUT_MS);
  if (earlier) return confirm(earlier);
  try {
    return confirm(await send());
  } catch (failure) {
    if (failure instanceof NoResponseError) unconfirmed.add(key);
    const found = isNotAuthorized(failure) ? null : await check(READ_BACK_TIMEOUT_MS, failure);
    if (!found) throw failure;
    return confirm(found);
  }
}

export interface Operation<Result, Request, Key extends keyof Result> {
  clientEndpoint: ClientEndpoint;
  /** GraphQL document with a single variable, `$variables`, which contains the whole request. */
  query: Document<Result, { variables?: Request | null }>;
  outputKey: Key;
  onComplete?(result: Result[Key]): void;
  /**
   * Fields of the request that must not be empty. Otherwise, the mutation fails without being sent.
   */
  requiredParams?: readonly (keyof Request)[];
  /** Checks whether the mutation succeeded although no response arrived. See `sendMutation`. */
  readBack?(variables: Request, failure?: unknown): Promise<Result[Key] | null | undefined>;
}

/**
 * Sends a mutation with the guest's access token, also from code that runs in the background. In
 * components, use the hook `useAuthorizedMutation`, which also checks the connection and opens the
 * sign-in screen.
 */
export async function performAuthorizedMutation<Result, Request, Key extends keyof Result>({
  clientEndpoint,
  query,
  outputKey,
  onComplete,
  requiredParams = [],
  readBack,
  variables,
  demoMode = false,
}: Operation<Result, Request, Key> & { variables: Request; demoMode?: boolean }) {
  if (requiredParams.some(name => !variables[name])) throw 'missing params';
  const url = endpointUrl(clientEndpoint);
  if (demoMode) return undefined;
  const send = async () =>
    (await request(url, query, { variables }, TokenManager.getAccessToken()))[outputKey];
  try {
    await TokenManager.load();
    await TokenManager.refreshIfNeeded();
    const result = await sendMutation(
      String(outputKey),
      () =>
        send().catch(async refusal => {
          if (!isNotAuthorized(refusal)) throw refusal;
          await TokenManager.refreshIfNeeded(true);
          return send();
        }),
      readBack && (failure => readBack(variables, failure)),
    );
    onComplete?.(result);
    return result;
  } catch (error) {
    if (error instanceof NoResponseError || error instanceof RenewalFailed) throw error;
    if (error instanceof ServiceError) throw new Error(error.message);
    throw error instanceof Error ? new Error('something went wrong 3') : 'something went wrong 2';
  }
}
