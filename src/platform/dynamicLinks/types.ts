/** Links to the operator’s link service. Each `host` is the origin of the links to receive. */
export interface DynamicLinks {
  /** Returns the link that started the app. A second call returns null. */
  takeInitial(host: string): string | null;
  onLink(host: string, listener: (url: string) => void): () => void;
}
