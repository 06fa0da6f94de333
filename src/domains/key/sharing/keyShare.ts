import type { ReservationRecord } from '@/records/reservationRecord';

/** State of a companion's shared key. */
export type KeyShareStatus = 'key-not-shared' | 'key-pending' | 'key-activated';

/** The code with which the guest shares the key of a booking. Its times are in unix seconds. */
export interface KeyShareData {
  bookingReference?: string;
  createdTimestamp?: number;
  expirationTimestamp?: number;
  /**
   * Code that opens the accommodation for anybody who has it. It is stored in the keychain and
   * never in the plain storage.
   */
  shareCode?: string;
  useLimit?: number;
  /** First part of the links, which opens this brand's app. */
  shareLink?: string;
  /** State of each companion's key, by full name. */
  sharedKeys: Record<string, KeyShareStatus>;
}

export type Companion = NonNullable<NonNullable<ReservationRecord['travelCompanions']>[number]>;

/**
 * Returns the state of a companion's key. The stored names count only for the booking for which
 * they were stored.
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
 * Sets the state for some names. `Object.fromEntries` also keeps a name such as "__proto__", which
 * an assignment would lose.
 */
export const withShareStatus = <Share extends KeyShareData>(
  share: Share,
  names: string[],
  status: KeyShareStatus,
): Share => ({
  ...share,
  sharedKeys: { ...share.sharedKeys, ...Object.fromEntries(names.map(name => [name, status])) },
});

/** Returns whether the code still works for this booking. `now` is in unix seconds. */
export const isShareActive = (
  share: KeyShareData | undefined,
  bookingReference: string | null | undefined,
  now: number,
): share is KeyShareData =>
  Boolean(share?.shareCode) &&
  share?.bookingReference === bookingReference &&
  (share?.expirationTimestamp ?? 0) > 0 &&
  (share?.expirationTimestamp ?? 0) >= now;
