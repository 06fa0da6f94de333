import { thisApp } from '@/app/core/storeLinks';
import { secureStore } from '@/platform/secureStore';

const service = `${thisApp.bundleId}-credentials`;

/** What "remember me" keeps, in the keychain. It outlives signing out and deleting the account. */
export const rememberedCredentials = {
  /** An entry that can't be read is none. */
  get: () => secureStore.getCredentials(service).catch(() => null),
  set: (username: string, password: string) =>
    secureStore.setCredentials(service, { username, password }),
  remove: () => secureStore.removeCredentials(service),
};
