export interface Reachability {
  /** Returns whether the phone is connected to a network. An unknown state counts as offline. */
  isOnline(): Promise<boolean>;
  onChange(listener: (online: boolean) => void): () => void;
}
