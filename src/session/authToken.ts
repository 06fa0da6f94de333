import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { identity } from '@/services/graphql';

/** Access token and refresh token of a signed-in guest, from the identity service. */
export interface AuthToken {
  accessToken: string;
  refreshToken?: string | null;
  /**
   * Expiry time of the access token, in unix seconds. Without it, the token is treated as expired.
   */
  expiryDate?: number | null;
  /** User id of the guest. */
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

/** Parses a stored token. Returns null if it contains no access token. */
export function parseToken(text: string): AuthToken | null {
  try {
    const token: unknown = JSON.parse(text);
    const accessToken = (token as AuthToken | null)?.accessToken;
    return typeof accessToken === 'string' && accessToken ? (token as AuthToken) : null;
  } catch {
    return null;
  }
}
