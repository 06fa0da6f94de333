import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { NOTIFICATION_KEY } from '@/app/core/storageKeys';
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

/** The app's own messages to the guest. They live on this device alone. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const [list, setList] = useState<NotificationMessage[]>([]);
  const updater = useMemo(
    () => ({
      setNotifications: (change: Change) =>
        setList(current =>
          [...(typeof change === 'function' ? change(current) : change)].sort(latestFirst),
        ),
      clearNotifications() {
        setList([]);
        storage.remove(NOTIFICATION_KEY);
      },
    }),
    [],
  );
  useEffect(() => {
    if (list.length > 0) storage.set(NOTIFICATION_KEY, JSON.stringify(list));
  }, [list]);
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
