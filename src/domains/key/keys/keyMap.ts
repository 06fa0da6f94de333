/** The guest's own key, for the bookings of the signed-in account. */
export const PERSONAL = 'PERSONAL';

export interface KeyRecord {
  /** The lock provider's id of this phone. */
  generatedId?: string | null;
  /** The name under which the phone is registered there. */
  deviceId?: string | null;
  /** The lock provider's token. It lives in the keychain, never in the plain store. */
  saltoUserToken?: string | null;
}

/** Keys by booking reference, or "PERSONAL". A reference is a text from outside: "__proto__" is one too. */
export type KeyMap = Record<string, KeyRecord>;

const keyOf = (keys: KeyMap, reference: string) =>
  Object.hasOwn(keys, reference) ? keys[reference] : undefined;

export const withKey = (keys: KeyMap, reference: string, values: KeyRecord): KeyMap => ({
  ...keys,
  [reference]: { ...keyOf(keys, reference), ...values },
});

export const withoutKey = (keys: KeyMap, reference: string): KeyMap =>
  Object.fromEntries(Object.entries(keys).filter(([key]) => key !== reference));

export const withoutTokens = (keys: KeyMap): KeyMap =>
  Object.fromEntries(Object.keys(keys).map(reference => [reference, {}]));

export interface StoredKeys {
  keys: KeyMap;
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
  const legacy: KeyRecord = {
    generatedId: stored.generatedId || undefined,
    deviceId: stored.deviceId || undefined,
    saltoUserToken: stored.saltoUserToken || undefined,
  };
  const keys = withoutKey(stored.keys, PERSONAL);
  const all = hasOwnKey ? withKey(keys, PERSONAL, keyOf(stored.keys, PERSONAL) ?? legacy) : keys;
  return Object.fromEntries(
    Object.entries(all).map(([reference, { generatedId, deviceId, saltoUserToken }]) => {
      const token = Object.hasOwn(tokens, reference) ? tokens[reference] : undefined;
      return [reference, { generatedId, deviceId, saltoUserToken: saltoUserToken || token }];
    }),
  );
}
