/** Receives links with the app’s own URL scheme, and opens URLs outside the app. */
export interface Links {
  /** Returns the link that started the app, or null. A second call always returns null. */
  takeInitial(): string | null;
  onLink(listener: (url: string) => void): () => void;
  /**
   * Opens a web page, a screen of this app, or another app. For example, "tel:" opens the phone
   * app. Does nothing if no app can open the URL.
   */
  open(url: string): void;
  canOpen(url: string): Promise<boolean>;
}
