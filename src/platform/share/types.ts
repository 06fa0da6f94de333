export interface Shared {
  title: string;
  /** Subject of the email, if the guest shares the message by email. */
  subject: string;
  message: string;
}

/** Opens the system’s share sheet. Returns false if the guest cancels. */
export type Share = (shared: Shared) => Promise<boolean>;
