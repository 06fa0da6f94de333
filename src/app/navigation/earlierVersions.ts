import { CHAT_KEY, TOKEN_KEY } from '@/core/storageKeys';
import { readList } from '@/core/storedState';
import type { NotificationMessage } from '@/domains/device';
import { storage } from '@/platform/storage';

/**
 * Returns the stored user id, or null. Earlier versions could store the text "undefined" when there
 * was no user id.
 */
export function readUserId() {
  const userId = storage.get(TOKEN_KEY);
  return userId === 'undefined' ? null : userId || null;
}

/** A message as earlier versions have stored it. */
interface ChatEntry {
  bookingReference?: string;
  createdAt: string;
  image?: string;
  read?: boolean;
  text?: string;
  action?: unknown;
}

/** Returns the messages of earlier versions in the current format. */
export const readChat = (): NotificationMessage[] =>
  readList<ChatEntry>(storage.get(CHAT_KEY))
    .filter(({ action }) => !action)
    .map(({ bookingReference, createdAt, image, read, text }) => {
      const title = text?.split('\n')[0];
      return { bookingReference, createdAt, image, read, title, text, label: 'reservation' };
    });
