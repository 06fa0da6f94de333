import type { ReservationRecord } from '@/records/reservationRecord';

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

export type Companion = NonNullable<NonNullable<ReservationRecord['travelCompanions']>[number]>;

/** The names of one stay say nothing of the next: its companions get a key of its own. */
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

/** Also for a name such as "__proto__", which an assignment would lose. */
export const withShareStatus = <Share extends KeyShareData>(
  share: Share,
  names: string[],
  status: KeyShareStatus,
): Share => ({
  ...share,
  sharedKeys: { ...share.sharedKeys, ...Object.fromEntries(names.map(name => [name, status])) },
});

/** The code still works, and for this booking. `now` in unix seconds. */
export const isShareActive = (
  share: KeyShareData | undefined,
  bookingReference: string | null | undefined,
  now: number,
): share is KeyShareData =>
  Boolean(share?.shareCode) &&
  share?.bookingReference === bookingReference &&
  (share?.expirationTimestamp ?? 0) > 0 &&
  (share?.expirationTimestamp ?? 0) >= now;
