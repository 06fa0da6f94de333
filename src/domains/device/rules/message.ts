interface Detail {
  label: string;
  value: string;
}

/** An in-app message of the message centre. */
export interface NotificationMessage {
  /** An ISO date; together with the text it tells one message from another. */
  createdAt: string;
  title?: string;
  /** With the marks and links of the catalogue's texts. */
  text?: string;
  /** "reservation", "calamity" or "booking-info". */
  label?: string;
  messageType?: string;
  read?: boolean;
  image?: string;
  /** The picture stands in the text's card, not at the top of the screen. */
  imageInline?: boolean;
  bookingReference?: string;
  shortDetails?: Detail[];
  longDetails?: Detail[];
  subnote?: string;
}

const timeOf = ({ createdAt }: NotificationMessage) => Date.parse(createdAt);

const isText = (value: unknown) => (value ?? '') === String(value ?? '');
const isDetail = (detail: Detail | null) => isText(detail?.label) && isText(detail?.value);

/** An earlier version may have stored it in another shape, which can't be drawn. */
const isMessage = (message: NotificationMessage) => {
  const { title, text, label, image, subnote, shortDetails = [], longDetails = [] } = message;
  return (
    !Number.isNaN(timeOf(message)) &&
    [title, text, label, image, subnote].every(isText) &&
    [shortDetails, longDetails].every(details => Array.isArray(details) && details.every(isDetail))
  );
};

/** Newest first. */
export const putInOrder = (list: NotificationMessage[]) =>
  list.filter(isMessage).sort((a, b) => timeOf(b) - timeOf(a));

type Identity = Pick<NotificationMessage, 'text' | 'createdAt'>;

/** The same list when the message isn't in it. */
export function markRead(list: NotificationMessage[], { text, createdAt }: Identity) {
  const opened = list.find(message => message.text === text && message.createdAt === createdAt);
  return !opened || opened.read
    ? list
    : list.map(message => (message === opened ? { ...message, read: true } : message));
}
