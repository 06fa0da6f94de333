import { KEY_SHARE_CODE, SALTO_USER_TOKENS } from '@/app/core/storageKeys';
import { SecureStorage } from '@/app/session/secureStorage';
import { type KeyMap, PERSONAL, restoreKeys, type StoredKeys } from '../rules/keyMap';
import type { KeyShareData } from '../rules/keyShare';
import { SaltoKS } from './saltoKS';

async function readTokens(): Promise<Record<string, string>> {
  try {
    return JSON.parse((await SecureStorage.getItem(SALTO_USER_TOKENS)) ?? '{}') ?? {};
  } catch {
    return {};
  }
}

interface Stored extends StoredKeys {
  /** The bookings whose key was shared with this phone. */
  metaReservations: { bookingReference: string }[] | null;
}

/** The key map of the last run, as far as this phone still holds the guest's own key. */
export async function loadKeys(stored: Stored, isSignedIn: boolean): Promise<KeyMap> {
  const [found, tokens] = await Promise.all([
    // A kit that does not answer is no reason to lose a key.
    SaltoKS.hasMobileKey({}).catch(() => PERSONAL in stored.keys),
    readTokens(),
  ]);
  // Nobody may open a door with the key of a guest who has signed out.
  if (found && !isSignedIn) await SaltoKS.clearMobileKey({}).catch(() => {});
  const keys = restoreKeys(stored, tokens, found && isSignedIn);
  return dropOrphans(keys, stored.metaReservations ?? []);
}

/** The kit would not give up the key when its booking went. It is asked again until it does. */
async function dropOrphans(keys: KeyMap, shared: { bookingReference: string }[]) {
  const kept = await Promise.all(
    Object.entries(keys).map(async ([reference, key]) => {
      const isWanted =
        reference === PERSONAL || shared.some(booking => booking.bookingReference === reference);
      if (isWanted) return [[reference, key]];
      const isGone = SaltoKS.clearMobileKey({ bookingReference: reference }).then(
        () => true,
        () => false,
      );
      return (await isGone) ? [] : [[reference, {}]];
    }),
  );
  return Object.fromEntries(kept.flat()) as KeyMap;
}

/** With its code, which earlier versions kept in the open. */
export async function loadKeyShare(stored: KeyShareData | null): Promise<KeyShareData | null> {
  if (!stored) return null;
  const shareCode =
    stored.shareCode || (await SecureStorage.getItem(KEY_SHARE_CODE).catch(() => null));
  return { ...stored, shareCode: shareCode ?? '', sharedKeys: stored.sharedKeys ?? {} };
}
