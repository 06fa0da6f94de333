/** Data of the lock provider's simulated cloud. */
export interface LockCloud {
  /**
   * Authorisation codes that the sign-in page has issued, each with the guest and the PKCE
   * challenge of the request.
   */
  codes: Map<string, { owner: string; challenge: string }>;
  /** Codes of shared keys, with the booking reference and the expiry time in unix seconds. */
  shareCodes: Map<string, { bookingReference: string; until: number }>;
  /**
   * Owner of each token: the guest's email address, or the booking reference for a shared key,
   * which needs no account.
   */
  tokens: Map<string, string>;
  /**
   * Owner of each registered phone, by device id: the guest's email address, or the booking
   * reference if the phone was registered for a shared key.
   */
  devices: Map<string, string>;
}

export const openLockCloud = (): LockCloud => ({
  codes: new Map(),
  shareCodes: new Map(),
  tokens: new Map(),
  devices: new Map(),
});
