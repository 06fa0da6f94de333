/** Receives links with the app’s own URL scheme, and opens URLs outside the app. */
export interface Links {
  /** Returns the link that started the app. A second call returns null. */
  takeInitial(): string | null;
  onLink(listener: (url: string) => void): () => void;
  /**
   * Opens a web page, a screen of this app or another app, for example "tel:" for calls. Does
   * nothing if no app can open the URL.
   */
  open(url: string): void;
  canOpen(url: string): Promise<boolean>;
}
