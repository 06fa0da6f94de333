import { pendingAccountVerification } from './pendingAccountVerification';
import { rememberedCredentials } from './rememberedCredentials';

export interface Credentials {
  username: string;
  password: string;
}

/** What signs the guest in without typing. */
export async function readKeptCredentials(): Promise<Credentials | null> {
  const remembered = await rememberedCredentials.get();
  if (remembered) return remembered;
  const { email, password } = await pendingAccountVerification.get();
  return email && password ? { username: email, password } : null;
}
