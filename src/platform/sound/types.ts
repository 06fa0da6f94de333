export interface Sound {
  isLoaded(): boolean;
  /** Stops the sound, rewinds it and sets its volume, from 0 to 1. */
  prepare(volume: number): void;
  /** Plays the sound. Call `prepare` first, because it rewinds the sound. */
  play(onFailed: () => void): void;
}

export type LoadSound = (file: string | number) => Sound;
