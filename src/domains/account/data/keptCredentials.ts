import { isSameAddress } from '../rules/loginForm';
import { pendingAccountVerification } from './pendingAccountVerification';
import { rememberedCredentials } from './rememberedCredentials';

export interface Credentials {
  username: string;
  password: string;
}

/**
 * Returns stored credentials, so that the guest can sign in without typing. If the guest’s email
 * address is known, credentials for other addresses are ignored.
 */
export async function readKeptCredentials(address = ''): Promise<Credentials | null> {
  const isOwn = (username: string) => !address || isSameAddress(username, address);
  const remembered = await rememberedCredentials.get();
  if (remembered && isOwn(remembered.username)) return remembered;
  const { email, password } = await pendingAccountVerification.get();
  return email && password && isOwn(email) ? { username: email, password } : null;
}
