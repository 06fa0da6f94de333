import { PENDING_ACCOUNT_VERIFICATION } from '@/core/storageKeys';
import { readRecord } from '@/core/storedState';
import { SecureStorage } from '@/session/secureStorage';

/** Account that still has to be activated, with the credentials for the sign-in afterwards. */
export interface PendingAccountVerification {
  /** Expiry time, in milliseconds since 1970. */
  expiry: number;
  vToken: string;
  email: string;
  password: string;
}

export const pendingAccountVerification = {
  /** Returns an empty record if none is stored or if it can't be read. */
  async get(): Promise<Partial<PendingAccountVerification>> {
    const entry = await SecureStorage.getItem(PENDING_ACCOUNT_VERIFICATION).catch(() => null);
    return readRecord(entry) ?? {};
  },
  set: (record: PendingAccountVerification) =>
    SecureStorage.setItem(PENDING_ACCOUNT_VERIFICATION, JSON.stringify(record)),
  remove: () => SecureStorage.removeItem(PENDING_ACCOUNT_VERIFICATION),
};

export const usePendingAccountVerificationStorage = () => pendingAccountVerification;
