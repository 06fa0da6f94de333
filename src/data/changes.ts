import { withTimeout } from '@/platform/withTimeout';
import { isNotAuthorized, NoResponseError, request, ServiceError } from '@/services/client';
import { type ClientEndpoint, endpointUrl } from '@/services/endpoints';
import type { Document } from '@/services/graphql';
import { RenewalFailed } from '@/session/refreshManager';
import { TokenManager } from '@/session/tokenManager';

/** Keys of the mutations without a response. They may have succeeded. */
const unconfirmed = new Set<string>();

/** Returns whether a mutation may have succeeded, because no response has arrived for it. */
export const mayHaveSucceeded = (key: string) => unconfirmed.has(key);

/** Timeout of `readBack` after an attempt, in milliseconds. */
const READ_BACK_TIMEOUT_MS = 10_000;

/**
 * Timeout of `readBack` before the next attempt, in milliseconds. It is shorter, because a rejected
 * attempt is checked again afterwards.
 */
const EARLY_READ_BACK_TIMEOUT_MS = 3000;

/**
 * Returns the result of a mutation that succeeded although no response arrived, or nothing if it
 * didn't succeed. It only reads data. `failure` is the error of the last attempt. Before the next
 * attempt, it is undefined.
 */
type ReadBack<Result> = (failure?: unknown) => Promise<Result | null | undefined>;

/**
 * Sends a mutation. If no response arrives, `readBack` checks whether the mutation succeeded:
 * immediately, before the next attempt, and when the service rejects that attempt.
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
  /** Declares one variable, `$variables`, of the operation's request type. */
  query: Document<Result, { variables?: Request | null }>;
  outputKey: Key;
  onComplete?(result: Result[Key]): void;
  /** Names of the variables that must not be empty. */
  requiredParams?: readonly (keyof Request)[];
  /** Checks whether the mutation succeeded although no response arrived. See `sendMutation`. */
  readBack?(variables: Request, failure?: unknown): Promise<Result[Key] | null | undefined>;
}

/**
 * Sends a mutation of the guest. It also works while no screen is open, because it loads the stored
 * token first. It never opens the sign-in, and it ignores the query client's checks for offline
 * phones and demo builds.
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
