export interface Shared {
  title: string;
  /** Of an e-mail. */
  subject: string;
  message: string;
}

/** Offers the message to the phone's other apps. False when the guest thinks better of it. */
export type Share = (shared: Shared) => Promise<boolean>;
