/** An in-app message of the message centre. */
export interface NotificationMessage {
  createdAt: string;
  title?: string;
  text?: string;
  label?: string;
  messageType?: string;
  read?: boolean;
  image?: string;
  bookingReference?: string;
}
