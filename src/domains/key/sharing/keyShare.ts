import type { ReservationRecord } from '@/records/reservationRecord';

export type KeyShareStatus = 'key-not-shared' | 'key-pending' | 'key-activated';

/**
 * Code with which the guest shares the digital key of a booking, and the data that belongs to it.
 * The times are in unix seconds.
 */
export interface KeyShareData {
  bookingReference?: string;
  createdTimestamp?: number;
  expirationTimestamp?: number;
  /**
   * Code in the links for companions. It is stored only in the keychain, because anybody who has
   * the code can open the accommodation.
   */
  shareCode?: string;
  useLimit?: number;
  /** Scheme and host of the links for companions. They decide which brand's app opens the links. */
  shareLink?: string;
  /** State of each companion's key, by the companion's full name. */
  sharedKeys: Record<string, KeyShareStatus>;
}

export type Companion = NonNullable<NonNullable<ReservationRecord['travelCompanions']>[number]>;

/**
 * Returns the state of a companion's shared key. If `share` belongs to another booking, the key
 * counts as not shared.
 */
export const getShareStatus = (
  share: KeyShareData | undefined,
  bookingReference: string | null | undefined,
  name: string,
): KeyShareStatus =>
  (share?.bookingReference === bookingReference &&
    share &&
    Object.hasOwn(share.sharedKeys, name) &&
    share.sharedKeys[name]) ||
  'key-not-shared';

/**
 * Returns a copy of the data with a new state for the companions with these names. Guests can type
 * any name, and an assignment such as `sharedKeys[name] = status` would ignore "__proto__".
 */
export const withShareStatus = <Share extends KeyShareData>(
  share: Share,
  names: string[],
  status: KeyShareStatus,
): Share => ({
  ...share,
  sharedKeys: { ...share.sharedKeys, ...Object.fromEntries(names.map(name => [name, status])) },
});

/**
 * Returns whether the code in `share` belongs to this booking and hasn't expired. `now` is in unix
 * seconds.
 */
export const isShareActive = (
  share: KeyShareData | undefined,
  bookingReference: string | null | undefined,
  now: number,
): share is KeyShareData =>
  Boolean(share?.shareCode) &&
  share?.bookingReference === bookingReference &&
  (share?.expirationTimestamp ?? 0) > 0 &&
  (share?.expirationTimestamp ?? 0) >= now;
