/** Links of the app's own scheme, and opening addresses outside the app. */
export interface Links {
  /** The link that started the app. */
  getInitial(): Promise<string | null>;
  onLink(listener: (url: string) => void): () => void;
  /**
   * The one opener of addresses: of web pages, of places in this app, and of the schemes that its
   * caller expects, such as "tel". For any other one, and where nothing takes it, nothing happens.
   */
  open(url: string, ...expected: string[]): void;
  canOpen(url: string, ...expected: string[]): Promise<boolean>;
}
