import { PENDING_ACCOUNT_VERIFICATION } from '@/core/storageKeys';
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
    try {
      const record: unknown = JSON.parse(
        (await SecureStorage.getItem(PENDING_ACCOUNT_VERIFICATION)) ?? '{}',
      );
      return typeof record === 'object' && record !== null ? record : {};
    } catch {
      return {};
    }
  },
  set: (record: PendingAccountVerification) =>
    SecureStorage.setItem(PENDING_ACCOUNT_VERIFICATION, JSON.stringify(record)),
  remove: () => SecureStorage.removeItem(PENDING_ACCOUNT_VERIFICATION),
};

export const usePendingAccountVerificationStorage = () => pendingAccountVerification;
