/** Links of the app's own scheme, and opening addresses outside the app. */
export interface Links {
  /** The link that started the app. */
  getInitial(): Promise<string | null>;
  onLink(listener: (url: string) => void): () => void;
  /** Where nothing takes the address, nothing happens. */
  open(url: string): void;
  canOpen(url: string): Promise<boolean>;
}
