import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { LoadSound } from './types';

export type { Sound } from './types';

const ignore = () => {};

// Plays the app’s sounds even if the phone is in silent mode.
setAudioModeAsync({ playsInSilentMode: true }).catch(ignore);

export const loadSound: LoadSound = file => {
  const player = createAudioPlayer(file);
  let fail = ignore;
  player.addListener('playbackStatusUpdate', ({ error }) => {
    if (!error) return;
    fail();
    fail = ignore;
  });
  return {
    isLoaded: () => player.isLoaded,
    prepare(volume) {
      player.pause();
      player.seekTo(0).catch(ignore);
      player.volume = volume;
    },
    play(onFailed) {
      fail = onFailed;
      player.play();
    },
  };
};
