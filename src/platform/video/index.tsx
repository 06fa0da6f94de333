import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import type { LoopingVideo as Component } from './types';

export const LoopingVideo: Component = ({ url, hasSound = false, isPaused = false, onError }) => {
  const player = useVideoPlayer(url, made => {
    made.loop = true;
    made.muted = !hasSound;
    made.audioMixingMode = hasSound ? 'duckOthers' : 'mixWithOthers';
  });
  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    const subscription = player.addListener('statusChange', ({ status }) => {
      if (status === 'error') fail();
    });
    return () => subscription.remove();
  }, [player]);
  useEffect(() => {
    if (isPaused) return player.pause();
    player.play();
    // Resumes the video when the guest returns to the app, because the library only pauses it when
    // the guest leaves.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') player.play();
    });
    return () => subscription.remove();
  }, [player, isPaused]);
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // Android’s default surface ignores rotation and rounded corners.
      surfaceType="textureView"
      style={{ flex: 1 }}
    />
  );
};
