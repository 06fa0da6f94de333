/** Name of the guest's own key, which opens the bookings of the signed-in account. */
export const PERSONAL = 'PERSONAL';

export interface KeyRecord {
  /** The lock provider's id of this phone. */
  generatedId?: string | null;
  /** Name under which the phone is registered at the lock provider. */
  deviceId?: string | null;
  /** The lock provider's token. It is stored in the keychain and never in the plain storage. */
  saltoUserToken?: string | null;
}

/**
 * Keys by booking reference, or "PERSONAL" for the guest's own key. A reference comes from a link,
 * so it can also be a name such as "__proto__".
 */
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
  /** These three values were stored by earlier versions of the app, for the guest's own key. */
  generatedId: string | null;
  deviceId: string | null;
  saltoUserToken: string | null;
}

/** Returns the keys when the app starts. The tokens come from the keychain. */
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
