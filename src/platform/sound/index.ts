import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { LoadSound } from './types';

export type { Sound } from './types';

const ignore = () => {};

// Like a film, it is heard also while the phone is set to ring silently. Music from elsewhere goes on.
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
