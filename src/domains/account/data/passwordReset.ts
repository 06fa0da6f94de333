import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { identity } from '@/services/graphql';

const resetQuery = identity(`
  query passwordResetRequest($email: String!, $cultureCode: String!, $brand: String!) {
    passwordResetRequest(email: $email, cultureCode: $cultureCode, brand: $brand) { success }
  }
`);

/**
 * Requests an email with a link for a new password. Every response counts as a success, so that
 * nobody can find out whether an account exists.
 */
async function requestPasswordReset(email: string, cultureCode: string, brand: string) {
  await request(endpointUrl('identity'), resetQuery, { email, cultureCode, brand });
}

const operations = { requestPasswordReset };
export const useRequestPasswordReset = () => operations;
