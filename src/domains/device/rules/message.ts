interface Detail {
  label: string;
  value: string;
}

/** Message in the message centre. */
export interface NotificationMessage {
  /** Creation time, as an ISO date. Together with the text, it identifies the message. */
  createdAt: string;
  title?: string;
  /** Text with markup and links. */
  text?: string;
  /** Type that the guest sees: "reservation", "calamity" or "booking-info". */
  label?: string;
  /** Internal type, such as "identification". The app uses it to find messages that it has added. */
  messageType?: string;
  read?: boolean;
  image?: string;
  /** Shows the image below the text instead of at the top of the screen. */
  imageInline?: boolean;
  bookingReference?: string;
  shortDetails?: Detail[];
  longDetails?: Detail[];
  subnote?: string;
}

const timeOf = ({ createdAt }: NotificationMessage) => Date.parse(createdAt);

const isText = (value: unknown) => (value ?? '') === String(value ?? '');
const isDetail = (detail: Detail | null) => isText(detail?.label) && isText(detail?.value);

/** Returns whether the message can be rendered. Earlier versions may have stored other data. */
const isMessage = (message: NotificationMessage) => {
  const { title, text, label, image, subnote, shortDetails = [], longDetails = [] } = message;
  return (
    !Number.isNaN(timeOf(message)) &&
    [title, text, label, image, subnote].every(isText) &&
    [shortDetails, longDetails].every(details => Array.isArray(details) && details.every(isDetail))
  );
};

/** Returns the valid messages, the newest first. */
export const putInOrder = (list: NotificationMessage[]) =>
  list.filter(isMessage).sort((a, b) => timeOf(b) - timeOf(a));

type Identity = Pick<NotificationMessage, 'text' | 'createdAt'>;

/** Marks a message as read. Returns the same list if the message isn't in it or is already read. */
export function markRead(list: NotificationMessage[], { text, createdAt }: Identity) {
  const opened = list.find(message => message.text === text && message.createdAt === createdAt);
  return !opened || opened.read
    ? list
    : list.map(message => (message === opened ? { ...message, read: true } : message));
}
