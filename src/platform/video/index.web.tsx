import { useEffect, useRef } from 'react';
import type { LoopingVideo as Component } from './types';

export const LoopingVideo: Component = ({ url, hasSound = false, isPaused = false, onError }) => {
  const ref = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const video = ref.current;
    if (isPaused) return video?.pause();
    video?.play().catch(() => {
      // Before the first press on the page, a browser plays nothing that can be heard.
      video.muted = true;
      video.play().catch(() => {});
    });
  }, [isPaused]);
  return (
    <video
      ref={ref}
      src={url}
      onError={onError}
      loop
      muted={!hasSound}
      playsInline
      style={{ width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
};
