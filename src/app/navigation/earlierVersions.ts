import { CHAT_KEY, TOKEN_KEY } from '@/core/storageKeys';
import { readList } from '@/core/storedState';
import type { NotificationMessage } from '@/domains/device';
import { storage } from '@/platform/storage';

/** Earlier versions could write that word for none. */
export function readUserId() {
  const userId = storage.get(TOKEN_KEY);
  return userId === 'undefined' ? null : userId || null;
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

/** The chat of earlier versions, as messages. */
export const readChat = (): NotificationMessage[] =>
  readList<ChatEntry>(storage.get(CHAT_KEY))
    .filter(({ action }) => !action)
    .map(({ bookingReference, createdAt, image, read, text }) => {
      const title = text?.split('\n')[0];
      return { bookingReference, createdAt, image, read, title, text, label: 'reservation' };
    });
