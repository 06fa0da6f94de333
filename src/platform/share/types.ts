export interface Shared {
  title: string;
  /** Subject if the guest shares the message by email. */
  subject: string;
  message: string;
}

/** Opens the system’s share sheet. Returns false if the guest cancels. */
export type Share = (shared: Shared) => Promise<boolean>;
