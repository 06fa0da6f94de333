import type { LoadSound } from './types';

export type { Sound } from './types';

export const loadSound: LoadSound = file => {
  const player = new Audio(String(file));
  player.preload = 'auto';
  return {
    isLoaded: () => player.readyState >= player.HAVE_METADATA,
    prepare(volume) {
      player.pause();
      player.currentTime = 0;
      player.volume = volume;
    },
    play(onFailed) {
      player.play().catch(error => {
        // Ignores the error "AbortError". It means that `pause` was called before the sound
        // started.
        if (error.name !== 'AbortError') onFailed();
      });
    },
  };
};
