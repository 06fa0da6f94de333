import { isSameAddress } from '../rules/loginForm';
import { pendingAccountVerification } from './pendingAccountVerification';
import { rememberedCredentials } from './rememberedCredentials';

export interface Credentials {
  username: string;
  password: string;
}

/**
 * What signs the guest in without typing. Whoever used this phone before may still be remembered: an
 * entry for another address than the guest's, where that is known, signs nobody in.
 */
export async function readKeptCredentials(address = ''): Promise<Credentials | null> {
  const isOwn = (username: string) => !address || isSameAddress(username, address);
  const remembered = await rememberedCredentials.get();
  if (remembered && isOwn(remembered.username)) return remembered;
  const { email, password } = await pendingAccountVerification.get();
  return email && password && isOwn(email) ? { username: email, password } : null;
}
