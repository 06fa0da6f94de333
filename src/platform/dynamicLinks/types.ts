/** Receives links to the operator’s link service. `host` is the origin of these links. */
export interface DynamicLinks {
  /** Returns the link that started the app, or null. A second call always returns null. */
  takeInitial(host: string): string | null;
  onLink(host: string, listener: (url: string) => void): () => void;
}
