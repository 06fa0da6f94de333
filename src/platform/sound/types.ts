export interface Sound {
  /** Returns whether the sound can be played. */
  isLoaded(): boolean;
  /** Stops the sound and sets its volume, from 0 to 1. */
  prepare(volume: number): void;
  /** Plays the sound from its beginning. */
  play(onFailed: () => void): void;
}

/** Loads a sound file of the app. */
export type LoadSound = (file: string | number) => Sound;
