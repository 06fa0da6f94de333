export interface Reachability {
  /** Connected for certain: a state that is not known yet counts as offline. */
  isOnline(): Promise<boolean>;
  onChange(listener: (online: boolean) => void): () => void;
}
