import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from 'react';
import { now } from '@/core/clock';
import { NOTIFICATION_KEY } from '@/core/storageKeys';
import { readList } from '@/core/storedState';
import { storage } from '@/platform/storage';
import { type NotificationMessage, putInOrder } from '../rules/message';

type NewMessage = Omit<NotificationMessage, 'createdAt'>;
type Change = (list: NotificationMessage[]) => NotificationMessage[];

const NotificationContext = createContext<NotificationMessage[]>([]);
const NotificationContextUpdater = createContext({
  addNotification: (_message: NewMessage) => {},
  setNotifications: (_change: Change) => {},
  clearNotifications: () => {},
});

const readMessages = () => putInOrder(readList<NotificationMessage>(storage.get(NOTIFICATION_KEY)));

/** Provides the messages of the message centre. They are stored on this device only. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const [list, setList] = useState(readMessages);
  // Contains the latest list, because several messages can be added before React renders again.
  const latest = useRef(list);
  const updater = useMemo(() => {
    const show = (messages: NotificationMessage[]) => {
      latest.current = messages;
      setList(messages);
    };
    const setNotifications = (change: Change) => {
      show(putInOrder(change(latest.current)));
      // Doesn't store an empty list, because only `clearNotifications` may delete the stored
      // messages.
      if (latest.current.length > 0) storage.set(NOTIFICATION_KEY, JSON.stringify(latest.current));
    };
    return {
      addNotification(message: NewMessage) {
        const createdAt = new Date(now()).toISOString();
        setNotifications(list => [...list, { ...message, createdAt }]);
      },
      setNotifications,
      clearNotifications() {
        show([]);
        storage.remove(NOTIFICATION_KEY);
      },
    };
  }, []);
  return (
    <NotificationContextUpdater.Provider value={updater}>
      <NotificationContext.Provider value={list}>{children}</NotificationContext.Provider>
    </NotificationContextUpdater.Provider>
  );
}

/** Returns the messages of the message centre, the newest first. */
export const useMessageList = () => useContext(NotificationContext);
export const useMessageListUpdater = () => useContext(NotificationContextUpdater);
export const useHasUnreadMessages = () => useMessageList().some(({ read }) => !read);
