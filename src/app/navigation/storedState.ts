import type { MetaReservation } from '@/domains/bookings';
import type { NotificationMessage } from '@/domains/device';
import type { KeyMap, KeyShareData } from '@/domains/key';
import type { MapType } from '@/domains/maps';
import type { ReadGuide } from '@/domains/park';
import { storage } from '@/platform/storage';
import type { AppearanceMode } from '../components/theme/appearance';
import {
  APPEARANCE_MODE,
  CHAT_KEY,
  CONFIRMED_CAMPING_SPOTS,
  DEVICEID_KEY,
  FESTIVITIES_DISABLED_KEY,
  GENERATEDSALTOID_KEY,
  KEY_SHARE_DATA_KEY,
  KEYS_KEY,
  MAP_SELECTED_MAP_TYPE_KEY,
  META_RESERVATIONS_KEY,
  NOTIFICATION_KEY,
  ONBOARDED_KEY,
  PARK_KEY,
  READ_GUIDES_KEY,
  SALTO_USER_TOKEN_KEY,
  TOKEN_KEY,
} from '../core/storageKeys';

/** A text that is no JSON, or of another kind, counts as no entry: the app starts all the same. */
function parse(text: string | null): unknown {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isText = (value: unknown) => typeof value === 'string';

const readRecord = <T extends object>(key: string) => {
  const value = parse(storage.get(key));
  return isRecord(value) ? (value as T) : null;
};

function readList<T>(key: string, isEntry: (value: unknown) => boolean = isRecord): T[] | null {
  const value = parse(storage.get(key));
  return Array.isArray(value) ? (value.filter(isEntry) as T[]) : null;
}

const readKeys = (): KeyMap =>
  Object.fromEntries(
    Object.entries(readRecord<KeyMap>(KEYS_KEY) ?? {}).filter(([, key]) => isRecord(key)),
  );

const modes: (string | null)[] = ['light', 'dark', 'auto'] satisfies AppearanceMode[];

/** What the last run left on the device, but for the keychain. */
export function readStoredState() {
  const userId = storage.get(TOKEN_KEY);
  const appearance = storage.get(APPEARANCE_MODE);
  return {
    park: storage.get(PARK_KEY) ?? '',
    /** Earlier versions could write that word for none. */
    userId: userId === 'undefined' ? null : userId || null,
    isOnboarded: storage.get(ONBOARDED_KEY) === 'true',
    appearanceMode: (modes.includes(appearance) ? appearance : 'auto') as AppearanceMode,
    festivitiesDisabled: storage.get(FESTIVITIES_DISABLED_KEY) === 'true',
    mapType: storage.get(MAP_SELECTED_MAP_TYPE_KEY) as MapType | null,
    readGuides: readList<ReadGuide>(READ_GUIDES_KEY),
    confirmedCampingSpots: readList<string>(CONFIRMED_CAMPING_SPOTS, isText),
    metaReservations: readList<MetaReservation>(META_RESERVATIONS_KEY),
    keys: readKeys(),
    keyShareData: readRecord<KeyShareData>(KEY_SHARE_DATA_KEY),
    generatedId: storage.get(GENERATEDSALTOID_KEY),
    deviceId: storage.get(DEVICEID_KEY),
    saltoUserToken: storage.get(SALTO_USER_TOKEN_KEY),
  };
}

/** What earlier versions kept as a chat. */
interface ChatEntry {
  bookingReference?: string;
  createdAt: string;
  image?: string;
  read?: boolean;
  text?: string;
  action?: unknown;
}

/** The messages of the last run; the chat of earlier versions becomes messages, and goes. */
export function takeStoredMessages(): NotificationMessage[] {
  const messages = readList<NotificationMessage>(NOTIFICATION_KEY) ?? [];
  const chat = readList<ChatEntry>(CHAT_KEY) ?? [];
  for (const { bookingReference, createdAt, image, read, text, action } of chat) {
    if (action) continue;
    const title = text?.split('\n')[0];
    messages.push({ bookingReference, createdAt, image, read, title, text, label: 'reservation' });
  }
  if (chat.length > 0) storage.set(NOTIFICATION_KEY, JSON.stringify(messages));
  storage.remove(CHAT_KEY);
  return messages;
}
