import { USERNAME_KEY } from '@/core/storageKeys';
import { setting } from '@/platform/build';
import { storage } from '@/platform/storage';
import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { identity } from '@/services/graphql';

const tokenQuery = identity(`
  query userToken($authCode: String!, $redirectUrl: String!) {
    userToken(authCode: $authCode, redirectUrl: $redirectUrl) {
      uuid expiryDate accessToken refreshToken
    }
  }
`);

/** Returns the URL to which the sign-in page redirects. The setting may be URL-encoded. */
export const getRedirectAddress = () => decodeURIComponent(setting('SAP_CDC_REDIRECT_URI'));

/** Exchanges the authorisation code for the guest's token. Throws if the token is incomplete. */
async function getToken(authCode: string, redirectUrl: string, email: string) {
  storage.set(USERNAME_KEY, email);
  const variables = { authCode, redirectUrl };
  const { userToken } = await request(endpointUrl('identity'), tokenQuery, variables);
  const { accessToken, uuid } = userToken ?? {};
  if (!accessToken || !uuid) throw new Error('The answer holds no token');
  return { ...userToken, accessToken, uuid };
}

const operations = { getToken };
export const useGetNewToken = () => operations;
