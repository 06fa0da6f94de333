export interface Sound {
  /** Its file has been read. Before that it can't be played. */
  isLoaded(): boolean;
  /** Breaks it off if it plays, and sets how loud it will be: from 0 to 1. */
  prepare(volume: number): void;
  /** From its beginning. */
  play(onFailed: () => void): void;
}

/** Takes a sound that comes with the app. */
export type LoadSound = (file: string | number) => Sound;
