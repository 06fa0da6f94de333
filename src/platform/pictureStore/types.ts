/** Pictures from afar, kept on the device until they are all thrown away. */
export interface PictureStore {
  /** Where the picture of that address lies, if it is here. */
  find(address: string): string | null;
  /**
   * Fetches it and tells where it lies; null when the answer is too small to be a picture. Fails
   * on a refusal and on a lost connection, and then keeps nothing.
   */
  download(address: string): Promise<string | null>;
  clear(): void;
  /** How many pictures lie on the device. */
  count(): number;
}
