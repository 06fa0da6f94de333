/** Splash image, which is shown until `hide` is called. */
export interface Splash {
  hide(): void;
}
