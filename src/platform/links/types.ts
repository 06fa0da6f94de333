/** Links of the app's own scheme, and opening addresses outside the app. */
export interface Links {
  /** The link that started the app. */
  getInitial(): Promise<string | null>;
  onLink(listener: (url: string) => void): () => void;
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
}
