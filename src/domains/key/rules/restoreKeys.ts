/** The guest's own key, for the bookings of the signed-in account. */
export const PERSONAL = 'PERSONAL';

export interface KeyRecord {
  /** The lock provider's id of this phone. */
  generatedId?: string | null;
  /** The name under which the phone is registered there. */
  deviceId?: string | null;
  /** The lock provider's token. It lives in the keychain, never in the plain store. */
  saltoUserToken?: string | null;
  keyShareData?: unknown;
  activated?: boolean;
  activating?: boolean;
  reference?: string | null;
}

/** Keys by booking reference, or "PERSONAL". */
export type KeyMap = Record<string, KeyRecord>;

interface Stored {
  keys: KeyMap;
  keyShareData: unknown;
  /** By the same keys as the map. */
  tokens: Record<string, string>;
  /** What earlier versions knew of the guest's own key. */
  generatedId: string | null;
  deviceId: string | null;
  saltoUserToken: string | null;
}

/** The key map at the start. The lock's kit knows whether the guest's own key is still there. */
export function restoreKeys(stored: Stored, hasOwnKey: boolean): KeyMap {
  const { [PERSONAL]: own, ...shared } = stored.keys;
  const keys: KeyMap = { ...shared };
  if (hasOwnKey) {
    keys[PERSONAL] = own ?? {
      generatedId: stored.generatedId || undefined,
      deviceId: stored.deviceId || undefined,
      saltoUserToken: stored.saltoUserToken || undefined,
      keyShareData: stored.keyShareData ?? undefined,
      activated: true,
      activating: false,
    };
  }
  return Object.fromEntries(
    Object.entries(keys).map(([reference, key]) => [
      reference,
      { ...key, saltoUserToken: key.saltoUserToken || stored.tokens[reference] },
    ]),
  );
}
