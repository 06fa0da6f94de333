import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { identity } from '@/services/graphql';

const resetQuery = identity(`
  query passwordResetRequest($email: String!, $cultureCode: String!, $brand: String!) {
    passwordResetRequest(email: $email, cultureCode: $cultureCode, brand: $brand) { success }
  }
`);

/**
 * E-mails a link for a new password. Any answer is a good one: whether the service knows the
 * address is nobody's business.
 */
async function requestPasswordReset(email: string, cultureCode: string, brand: string) {
  await request(endpointUrl('identity'), resetQuery, { email, cultureCode, brand });
}

const operations = { requestPasswordReset };
export const useRequestPasswordReset = () => operations;
