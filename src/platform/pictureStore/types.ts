/** Stores downloaded images on the device until `clear` is called. */
export interface PictureStore {
  /** Returns the local URL of a stored image, or null if it isn’t stored. */
  find(address: string): string | null;
  /**
   * Downloads an image and returns its local URL. Returns null if the response is too small to be
   * an image. Rejects if the request fails.
   */
  download(address: string): Promise<string | null>;
  clear(): void;
  count(): number;
}
