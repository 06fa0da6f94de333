/** How far a travel companion is with the key that was shared. */
export type KeyShareStatus = 'key-not-shared' | 'key-pending' | 'key-activated';

/** The one code by which the guest shares the key of a booking. Its times are unix seconds. */
export interface KeyShareData {
  bookingReference?: string;
  createdTimestamp?: number;
  expirationTimestamp?: number;
  /** Opens the house to anybody who has it: it lives in the keychain, never in the plain store. */
  shareCode?: string;
  useLimit?: number;
  /** Begins the links of this brand's app. */
  shareLink?: string;
  /** By the companion's full name. */
  sharedKeys: Record<string, KeyShareStatus>;
}
