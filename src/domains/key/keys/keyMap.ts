/**
 * Name of the guest's own digital key. It opens all accommodations that were booked with the
 * guest's account.
 */
export const PERSONAL = 'PERSONAL';

export interface KeyRecord {
  /** Id that the lock provider has assigned to this phone. */
  generatedId?: string | null;
  /** Name under which the phone is registered at the lock provider. */
  deviceId?: string | null;
  /**
   * Token for requests to the lock provider. It is stored in the keychain, and never in the
   * unencrypted storage.
   */
  saltoUserToken?: string | null;
}

/**
 * Digital keys by name: "PERSONAL" for the guest's own key, or the reference of a shared booking.
 * The reference comes from a link, so it can be any text, even "__proto__".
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
  /** Earlier versions of the app stored the guest's own key in these three values. */
  generatedId: string | null;
  deviceId: string | null;
  saltoUserToken: string | null;
}

/**
 * Adds the tokens from the keychain to the stored keys. If `hasOwnKey` is false, the guest's own
 * key is left out.
 */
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
