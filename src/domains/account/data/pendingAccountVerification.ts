import { PENDING_ACCOUNT_VERIFICATION } from '@/core/storageKeys';
import { readRecord } from '@/core/storedState';
import { SecureStorage } from '@/session/secureStorage';

/** An account that waits for the code from the e-mail. It holds what signs the guest in then. */
export interface PendingAccountVerification {
  /** Milliseconds since the epoch. */
  expiry: number;
  vToken: string;
  email: string;
  password: string;
}

export const pendingAccountVerification = {
  /** Empty when nothing is kept, or nothing that can be read. */
  async get(): Promise<Partial<PendingAccountVerification>> {
    const entry = await SecureStorage.getItem(PENDING_ACCOUNT_VERIFICATION).catch(() => null);
    return readRecord(entry) ?? {};
  },
  set: (record: PendingAccountVerification) =>
    SecureStorage.setItem(PENDING_ACCOUNT_VERIFICATION, JSON.stringify(record)),
  remove: () => SecureStorage.removeItem(PENDING_ACCOUNT_VERIFICATION),
};

export const usePendingAccountVerificationStorage = () => pendingAccountVerification;
