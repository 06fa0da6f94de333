/** Data of the lock provider's cloud. A token opens the doors of one guest or of one booking. */
export interface LockCloud {
  /**
   * Authorisation codes of the sign-in page, with the guest and the PKCE challenge of each request.
   */
  codes: Map<string, { owner: string; challenge: string }>;
  /** Codes of shared keys, with the booking reference and the expiry time in unix seconds. */
  shareCodes: Map<string, { bookingReference: string; until: number }>;
  /** Owner of each token: the guest's email address, or a booking reference. */
  tokens: Map<string, string>;
  /** Token with which each phone was registered, by device id. */
  devices: Map<string, string>;
}

export const openLockCloud = (): LockCloud => ({
  codes: new Map(),
  shareCodes: new Map(),
  tokens: new Map(),
  devices: new Map(),
});
