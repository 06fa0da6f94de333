/** The picture that stands while the app starts. It stays until it is hidden, with a fade. */
export interface Splash {
  hide(): void;
}
