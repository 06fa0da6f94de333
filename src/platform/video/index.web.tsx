import { useEffect, useRef } from 'react';
import type { LoopingVideo as Component } from './types';

export const LoopingVideo: Component = ({ url, hasSound = false, isPaused = false, onError }) => {
  const ref = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const video = ref.current;
    if (isPaused) return video?.pause();
    video?.play().catch(() => {
      // Browsers block sound until the guest has clicked somewhere on the page, so the video starts
      // muted.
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
