import { cleanDescriptions } from './editorMarkup';
import type { Document } from './graphql';

interface GraphQLError {
  message: string;
  errorCode?: number;
}

/** Error code for an access token or refresh token that is no longer accepted. */
const NOT_AUTHORIZED = 4;

/** Thrown when a service rejects an operation. */
export class ServiceError extends Error {
  readonly errors: GraphQLError[];
  constructor(errors: GraphQLError[]) {
    super(errors[0]?.message ?? '');
    this.errors = errors;
  }
}

/**
 * Thrown when no valid response arrives. A mutation may have succeeded all the same. A response
 * whose status isn't 200 is treated as missing, because it comes from a server in between, such as
 * a proxy.
 */
export class NoResponseError extends Error {
  readonly status: number | undefined;
  readonly isTimeOut: boolean;
  constructor(status?: number, isTimeOut = false) {
    super('something went wrong 3');
    this.status = status;
    this.isTimeOut = isTimeOut;
  }
}

export const isNotAuthorized = (error: unknown) =>
  error instanceof ServiceError && error.errors[0]?.errorCode === NOT_AUTHORIZED;

export const isTimeOut = (error: unknown) => error instanceof NoResponseError && error.isTimeOut;

/** Timeout of a request, in milliseconds. Android has no timeout of its own. */
const REQUEST_TIMEOUT_MS = 20_000;

/**
 * Removes the null items from all lists in a response, because the app's types don't allow them.
 */
export function removeNullItems<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    return value.filter(item => item !== null).map(removeNullItems) as Value;
  }
  if (typeof value === 'object') {
    for (const name in value) value[name] = removeNullItems(value[name]);
  }
  return value;
}

/**
 * Sends a GraphQL operation. Without an access token, the request has no `authorization` header.
 */
export async function request<Result, Variables>(
  url: string,
  query: Document<Result, Variables>,
  variables: Variables,
  accessToken?: string | null,
): Promise<Result> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), REQUEST_TIMEOUT_MS);
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        ...(accessToken ? { authorization: `Bearer ${accessToken}` } : undefined),
      },
      body: JSON.stringify({ query, variables }),
      signal: limit.signal,
    });
    const answer: { data?: Result; errors?: GraphQLError[] } | null = await response
      .json()
      .catch(() => null);
    if (answer?.errors?.length) throw new ServiceError(answer.errors);
    if (response.status !== 200 || !answer?.data)
      throw new NoResponseError(response.status, limit.signal.aborted);
    return cleanDescriptions(removeNullItems(answer.data));
  } catch (error) {
    if (error instanceof ServiceError || error instanceof NoResponseError) throw error;
    throw new NoResponseError(undefined, limit.signal.aborted);
  } finally {
    clearTimeout(timer);
  }
}
