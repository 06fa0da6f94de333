import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import type { LoopingVideo as Component } from './types';

export const LoopingVideo: Component = ({ url, onError }) => {
  const player = useVideoPlayer(url, started => {
    started.loop = true;
    started.muted = true;
    // Music from another app goes on.
    started.audioMixingMode = 'mixWithOthers';
    started.play();
  });
  const fail = useEffectEvent(onError);
  useEffect(() => {
    const subscription = player.addListener('statusChange', ({ status }) => {
      if (status === 'error') fail();
    });
    return () => subscription.remove();
  }, [player]);
  return (
    <VideoView player={player} nativeControls={false} contentFit="cover" style={{ flex: 1 }} />
  );
};
