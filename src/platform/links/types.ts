/** Links of the app's own scheme, and opening addresses outside the app. */
export interface Links {
  /** The link that started the app. */
  getInitial(): Promise<string | null>;
  onLink(listener: (url: string) => void): () => void;
  /**
   * The one opener of addresses. Where nothing takes the address, nothing happens; nor does it for
   * one that would run code or read this phone's files.
   */
  open(url: string): void;
  canOpen(url: string): Promise<boolean>;
}
