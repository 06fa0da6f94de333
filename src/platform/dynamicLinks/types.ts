/** The operator's web links, which open the app where it is installed. `host` begins them all. */
export interface DynamicLinks {
  /** The link that started the app. */
  getInitial(host: string): Promise<string | null>;
  onLink(host: string, listener: (url: string) => void): () => void;
}
