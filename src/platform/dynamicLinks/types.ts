/**
 * Receives links that open this app, such as the link to a shared key. `host` is the scheme and
 * host of these links.
 */
export interface DynamicLinks {
  /** Returns the link that started the app, or null. A second call always returns null. */
  takeInitial(host: string): string | null;
  onLink(host: string, listener: (url: string) => void): () => void;
}
