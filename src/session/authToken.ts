import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { identity } from '@/services/graphql';

/** What the identity service gives a signed-in guest. */
export interface AuthToken {
  accessToken: string;
  refreshToken?: string | null;
  /** Unix seconds. Without it the token counts as due for renewal. */
  expiryDate?: number | null;
  /** The guest's user id. */
  uuid?: string | null;
}

const renewal = identity(`
  mutation refresh($refreshToken: String!) {
    refreshToken(refreshToken: $refreshToken) { expiryDate accessToken refreshToken uuid }
  }
`);

export async function refreshToken(token: string) {
  const answer = await request(endpointUrl('identity'), renewal, { refreshToken: token });
  return answer.refreshToken;
}

/** The record behind a stored text; nothing when it carries no access token. */
export function parseToken(text: string): AuthToken | null {
  try {
    const token: unknown = JSON.parse(text);
    const accessToken = (token as AuthToken | null)?.accessToken;
    return typeof accessToken === 'string' && accessToken ? (token as AuthToken) : null;
  } catch {
    return null;
  }
}
