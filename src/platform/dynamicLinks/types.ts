/** The operator's web links, which open the app where it is installed. `host` begins them all. */
export interface DynamicLinks {
  /** The link that opened the app, once. */
  takeInitial(host: string): string | null;
  onLink(host: string, listener: (url: string) => void): () => void;
}
