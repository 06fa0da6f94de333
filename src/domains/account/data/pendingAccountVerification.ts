import { PENDING_ACCOUNT_VERIFICATION } from '@/core/storageKeys';
import { readRecord } from '@/core/storedState';
import { SecureStorage } from '@/session/secureStorage';

/**
 * New account that the guest still has to activate, with the credentials for the sign-in
 * afterwards.
 */
export interface PendingAccountVerification {
  /** Time at which the access code expires, in milliseconds since 1970. */
  expiry: number;
  vToken: string;
  email: string;
  password: string;
}

export const pendingAccountVerification = {
  /** Returns an empty record if no account is stored or if the entry can’t be read. */
  async get(): Promise<Partial<PendingAccountVerification>> {
    const entry = await SecureStorage.getItem(PENDING_ACCOUNT_VERIFICATION).catch(() => null);
    return readRecord(entry) ?? {};
  },
  set: (record: PendingAccountVerification) =>
    SecureStorage.setItem(PENDING_ACCOUNT_VERIFICATION, JSON.stringify(record)),
  remove: () => SecureStorage.removeItem(PENDING_ACCOUNT_VERIFICATION),
};

export const usePendingAccountVerificationStorage = () => pendingAccountVerification;
