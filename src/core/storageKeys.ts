/**
 * Storage keys of everything that the app stores on the device. Never change one, because an
 * updated app must still find the values that the last version stored. Texts are stored unchanged,
 * and other values as JSON.
 */
export const CULTURE_KEY = 'selectedCulture';
export const APPEARANCE_MODE = 'appearance_mode';
export const APPEARANCE_MODE_PREVIOUS = 'appearance_mode_previous';
export const PARK_KEY = 'selectedPark';
/** Park of the booking that the Start tab showed last. */
export const STAY_PARK_KEY = 'park_of_stay';
export const CHAT_KEY = 'chat';
export const NOTIFICATION_KEY = 'notifications';
export const APP_OPENS_KEY = 'app_opens';
export const CART_KEY = 'cart';
export const ORDER_KEY = 'order_of_cart';
export const REVIEW_REQUESTED_KEY = 'review_requested';
export const TOKEN_KEY = 'token';
export const PENDING_ACTION_KEY = 'pending_action';
export const ONBOARDED_KEY = 'onboarded';
export const USERNAME_KEY = 'username';
export const GENERATEDSALTOID_KEY = 'salto_generated_id';
export const DEVICEID_KEY = 'salto_device_id';
export const SALTO_USER_TOKEN_KEY = 'salto_user_token';
export const KEYS_KEY = 'keys';
export const BOTTOMSHEET_HEIGHT_CACHE = 'bottomsheet_height_cache';
export const DIGITAL_CLEANING_PERSIST = 'digital_cleaning_persist';
export const KEY_SHARE_DATA_KEY = 'key_share_data';
export const META_RESERVATIONS_KEY = 'meta_reservations';
export const FESTIVITIES_DISABLED_KEY = 'festivities_disabled';
export const MAP_SELECTED_CATEGORIES_KEY = 'map_selected_categories';
export const MAP_SELECTED_MAP_TYPE_KEY = 'map_selected_map_type';
export const KEY_ACCO_ALMOST_READY = 'key_acco_almost_ready';
export const KEY_TAB_SHOWN = 'key_tab_shown';
export const GEOFENCES = 'geofences';
export const READ_GUIDES_KEY = 'read_guides';
export const CONFIRMED_CAMPING_SPOTS = 'confirmed_camping_spots';
export const KNOWN_BOOKINGS = 'known_bookings';

/**
 * Storage keys for the keychain, from `SECURE_TOKEN` to `PIN_CODES`. Only `SecureStorage` reads and
 * writes their values.
 */
export const SECURE_TOKEN = 'token';
export const PENDING_ACCOUNT_VERIFICATION = 'pending_account_verification';
/** Access tokens for the lock provider, by booking reference. */
export const SALTO_USER_TOKENS = 'salto_user_tokens';
/** Code of a shared digital key. Its other data is stored under `KEY_SHARE_DATA_KEY`. */
export const KEY_SHARE_CODE = 'key_share_code';
/** Access codes for the keypads of facilities, by booking reference. */
export const PIN_CODES = 'pin_codes';

/** Stored responses of the backend services. */
export const QUERY_CACHE_KEY = 'REACT_QUERY_OFFLINE_CACHE';
/** This key is missing only at the first start after the installation. */
export const LAUNCHED_BEFORE_KEY = 'launchedBefore';
