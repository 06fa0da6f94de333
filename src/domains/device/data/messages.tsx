import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { NOTIFICATION_KEY } from '@/app/core/storageKeys';
import { readList, useStoredState } from '@/app/core/storedState';
import { storage } from '@/platform/storage';
import type { NotificationMessage } from '../rules/message';

type Change = NotificationMessage[] | ((list: NotificationMessage[]) => NotificationMessage[]);

const NotificationContext = createContext<NotificationMessage[]>([]);
const NotificationContextUpdater = createContext({
  setNotifications: (_change: Change) => {},
  clearNotifications: () => {},
});

const latestFirst = (a: NotificationMessage, b: NotificationMessage) =>
  new Date(b.createdAt).getTime() - new Date(a.createdAt).getTime();

const readMessages = (text: string | null) => readList<NotificationMessage>(text).sort(latestFirst);

/** The app's own messages to the guest. They live on this device alone. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const [list, setList] = useStoredState(NOTIFICATION_KEY, readMessages);
  const updater = useMemo(
    () => ({
      setNotifications: (change: Change) =>
        setList(current =>
          [...(typeof change === 'function' ? change(current) : change)].sort(latestFirst),
        ),
      clearNotifications() {
        setList([]);
        // Without an entry the next start says hello again.
        storage.remove(NOTIFICATION_KEY);
      },
    }),
    [setList],
  );
  return (
    <NotificationContextUpdater.Provider value={updater}>
      <NotificationContext.Provider value={list}>{children}</NotificationContext.Provider>
    </NotificationContextUpdater.Provider>
  );
}

/** Newest first. */
export const useMessageList = () => useContext(NotificationContext);
export const useMessageListUpdater = () => useContext(NotificationContextUpdater);
export const useHasUnreadMessages = () => useMessageList().some(({ read }) => !read);
