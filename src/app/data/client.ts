import type { Document } from './graphql';

/** What a service says of a failed operation. */
interface GraphQLError {
  message: string;
  errorCode?: number;
}

/** The access token or, at its renewal, the refresh token is no longer accepted. */
const NOT_AUTHORIZED = 4;

/** The service answered, and refused. A request that never got an answer throws something else. */
export class ServiceError extends Error {
  readonly errors: GraphQLError[];
  constructor(errors: GraphQLError[]) {
    super(errors[0]?.message ?? '');
    this.errors = errors;
  }
}

/** A service answers with status 200 also when it refuses: anything else is no answer of its. */
export class StatusError extends Error {
  readonly status: number;
  constructor(status: number) {
    super(`HTTP status ${status}`);
    this.status = status;
  }
}

export const isNotAuthorized = (error: unknown) =>
  error instanceof ServiceError && error.errors[0]?.errorCode === NOT_AUTHORIZED;

/** Milliseconds. On Android a request by itself waits for ever, and a renewal of the token with it. */
const TIME_LIMIT = 60_000;

/** Sends one operation. Without a token there is no authorization header. */
export async function request<Result, Variables>(
  url: string,
  query: Document<Result, Variables>,
  variables: Variables,
  accessToken?: string | null,
): Promise<Result> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), TIME_LIMIT);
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
    const { data, errors }: { data?: Result; errors?: GraphQLError[] } = await response.json();
    if (errors?.length) throw new ServiceError(errors);
    if (response.status !== 200 || !data) throw new StatusError(response.status);
    return data;
  } finally {
    clearTimeout(timer);
  }
}
