/** What the lock vendor's cloud remembers. Each token opens the doors of a guest, or of one booking. */
export interface LockCloud {
  /** Codes of its sign-in page, with the challenge under which each was asked for. */
  codes: Map<string, { owner: string; challenge: string }>;
  /** Codes by which guests share a key, with the booking and the unix seconds of their end. */
  shareCodes: Map<string, { bookingReference: string; until: number }>;
  /** Whose a token is: a guest's e-mail address, or a booking reference. */
  tokens: Map<string, string>;
  /** Phones by their id, with the token under which each registered. */
  devices: Map<string, string>;
}

export const openLockCloud = (): LockCloud => ({
  codes: new Map(),
  shareCodes: new Map(),
  tokens: new Map(),
  devices: new Map(),
});
