import { thisApp } from '@/app/core/storeLinks';
import { secureStore } from '@/platform/secureStore';
import { within } from '@/platform/within';

const service = `${thisApp.bundleId}-credentials`;

/** Milliseconds. A sign-in that works must not wait for a keychain that never answers. */
const LIMIT = 5000;

/** What "remember me" keeps, in the keychain. It outlives signing out and deleting the account. */
export const rememberedCredentials = {
  /** An entry that can't be read is none. */
  get: () => within(LIMIT, secureStore.getCredentials(service)).catch(() => null),
  set: (username: string, password: string) =>
    within(LIMIT, secureStore.setCredentials(service, { username, password })),
  remove: () => within(LIMIT, secureStore.removeCredentials(service)),
};
