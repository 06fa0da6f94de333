/** Links of the app's own scheme, and opening addresses outside the app. */
export interface Links {
  /** The link that opened the app, once. */
  takeInitial(): string | null;
  onLink(listener: (url: string) => void): () => void;
  /**
   * The one opener of addresses: of web pages, of places in this app, and of whatever another app takes, such
   * as "tel". Where nothing takes it, nothing happens.
   */
  open(url: string): void;
  canOpen(url: string): Promise<boolean>;
}
