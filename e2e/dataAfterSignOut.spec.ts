import * as keys from '../src/core/storageKeys.ts';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

interface Entry {
  /**
   * Value that the test stores before the app starts. Entries without this value are written by the
   * app or by `storeGuest`, or don't exist in this test.
   */
  before?: string;
  /** Expected value after the guest has signed out. Null means that the entry must be removed. */
  after: unknown;
}
const unchanged = (text: string): Entry => ({ before: text, after: text });
const removed = (text?: string): Entry => ({ before: text, after: null });
const isEmptied = (text: string, after = '[]'): Entry => ({ before: text, after });
const changes: Entry = { after: expect.any(String) };

const house = '41250001';
const shared = '41250099';

/**
 * Storage keys with their values before and after signing out. The keys of the keychain are in
 * `secret`. Add each new key to one of these two lists.
 */
const plain: Record<Exclude<keyof typeof keys, keyof typeof secret>, Entry> = {
  // Settings and messages that stay on the device.
  LAUNCHED_BEFORE_KEY: unchanged('true'),
  ONBOARDED_KEY: unchanged('true'),
  CULTURE_KEY: unchanged('de-DE'),
  APPEARANCE_MODE: unchanged('dark'),
  // The app stores this value only at Christmas, so there is none before or after signing out.
  APPEARANCE_MODE_PREVIOUS: removed(),
  FESTIVITIES_DISABLED_KEY: unchanged('true'),
  PARK_KEY: unchanged('PKB'),
  STAY_PARK_KEY: unchanged('PKA'),
  MAP_SELECTED_CATEGORIES_KEY: unchanged('["2"]'),
  MAP_SELECTED_MAP_TYPE_KEY: unchanged('interactive'),
  NOTIFICATION_KEY: unchanged('[{"title":"Hello","createdAt":"2026-01-05T10:00:00.000Z"}]'),
  READ_GUIDES_KEY: unchanged('[{"id":"1"}]'),
  REVIEW_REQUESTED_KEY: unchanged('2026-01-05T10:00:00.000Z'),
  APP_OPENS_KEY: changes,
  BOTTOMSHEET_HEIGHT_CACHE: changes,
  USERNAME_KEY: unchanged(guests.anna.email),
  // Steps that the guest has already done for a booking, such as cleaning tasks. These entries
  // stay, because the same guest may sign in again.
  CONFIRMED_CAMPING_SPOTS: unchanged(`["${house}"]`),
  DIGITAL_CLEANING_PERSIST: unchanged(
    `[{"reference":"${house}","checked":["beds"],"completed":false}]`,
  ),
  KEY_ACCO_ALMOST_READY: unchanged(house),
  // Data of the guest, which must be removed or emptied.
  TOKEN_KEY: removed('u-anna'),
  KEYS_KEY: isEmptied(`{"${shared}":{"deviceId":"1"}}`, '{}'),
  KEY_SHARE_DATA_KEY: removed('{"sharedKeys":{}}'),
  KEY_TAB_SHOWN: isEmptied('true', 'false'),
  META_RESERVATIONS_KEY: isEmptied(`[{"bookingReference":"${shared}"}]`),
  KNOWN_BOOKINGS: isEmptied(`["${house}"]`),
  GEOFENCES: removed('[{"id":"checkin|52.1|5.6"}]'),
  QUERY_CACHE_KEY: { after: expect.not.stringMatching(/anna/i) },
  // Entries that only earlier versions of the app have written. They must be removed.
  CHAT_KEY: removed('[]'),
  GENERATEDSALTOID_KEY: removed('phone-1'),
  DEVICEID_KEY: removed('phone'),
  SALTO_USER_TOKEN_KEY: removed('secret'),
  PENDING_ACTION_KEY: removed(),
  // The app uses these two storage keys only with a shop's id at the end, as in `others` below.
  // They are listed here, because the type of `plain` requires every storage key.
  CART_KEY: removed(),
  ORDER_KEY: removed(),
};
const secret = {
  SECURE_TOKEN: removed(),
  PENDING_ACCOUNT_VERIFICATION: removed('{"email":"anna@example.org","password":"secret"}'),
  SALTO_USER_TOKENS: removed(`{"${shared}":"secret"}`),
  KEY_SHARE_CODE: removed('opens the house'),
  PIN_CODES: removed(`{"${house}":"4711"}`),
};
const others = {
  [`${keys.CART_KEY}_7`]: unchanged('[]'),
  [`${keys.ORDER_KEY}_7`]: unchanged('{}'),
  [`${shared}_opened`]: unchanged('true'),
  [`${house}_checkAccommodationShown`]: unchanged('true'),
  'birthdayGamePlayed-Ben-6': unchanged('true'),
  'keychain/service/com.example.tovema-credentials': unchanged('{"username":"a","password":"b"}'),
};

const nameOf = new Map(Object.entries(keys));
const entries = [
  ...Object.entries(plain).map(([key, entry]) => [`${nameOf.get(key)}`, entry] as const),
  ...Object.entries(secret).map(([key, entry]) => [`keychain/${nameOf.get(key)}`, entry] as const),
  ...Object.entries(others),
] as const;
const pick = (part: keyof Entry) =>
  Object.fromEntries(
    entries.flatMap(([name, { [part]: value }]) => (value ? [[name, value]] : [])),
  );

test('signing out removes the guest’s data from the device and keeps the settings', async ({
  page,
  brand,
}) => {
  await store(page, brand, pick('before') as Record<string, string>);
  await storeGuest(page, brand, await getToken(page));
  await page.goto(`/${brand}`);
  const stored = () =>
    page.evaluate(
      prefix =>
        Object.fromEntries(
          Object.entries(localStorage)
            .map(([name, value]) => [name.replace(prefix, ''), value])
            // Leaves out the entries that the simulated phone stores for itself.
            .filter(([name]) => !/^(device|lock)\//.test(name)),
        ),
      `com.example.${brand}/`,
    );
  // Waits until the app has stored the guest's digital key, because signing out must remove it.
  await expect.poll(async () => (await stored())[keys.KEYS_KEY]).toContain('PERSONAL');
  await createGuestActions(page).openTab('profile');
  await page.getByTestId('logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Abmelden' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect.poll(stored).toEqual(pick('after'));

  await page.reload();
  await expect(page.getByTestId('profile-tab')).toBeVisible();
  await expect.poll(stored).toEqual(pick('after'));
});
