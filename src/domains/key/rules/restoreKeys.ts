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

export interface StoredKeys {
  keys: KeyMap;
  keyShareData: unknown;
  /** What earlier versions knew of the guest's own key. */
  generatedId: string | null;
  deviceId: string | null;
  saltoUserToken: string | null;
}

/** The key map at the start. The tokens come from the keychain, by the same keys as the map. */
export function restoreKeys(
  stored: StoredKeys,
  tokens: Record<string, string>,
  hasOwnKey: boolean,
): KeyMap {
  const { [PERSONAL]: own, ...keys } = stored.keys;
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
  for (const [reference, key] of Object.entries(keys)) {
    keys[reference] = { ...key, saltoUserToken: key.saltoUserToken || tokens[reference] };
  }
  return keys;
}
