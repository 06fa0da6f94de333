import { pendingAccountVerification } from './pendingAccountVerification';
import { rememberedCredentials } from './rememberedCredentials';

export interface Credentials {
  username: string;
  password: string;
}

/**
 * What signs the guest in without typing. The account that has just been activated comes before a
 * remembered one, which may be another guest's.
 */
export async function readKeptCredentials(afterActivation: boolean): Promise<Credentials | null> {
  const remembered = await rememberedCredentials.get();
  const { email, password } = await pendingAccountVerification.get();
  const pending = email && password ? { username: email, password } : null;
  return afterActivation ? (pending ?? remembered) : (remembered ?? pending);
}
