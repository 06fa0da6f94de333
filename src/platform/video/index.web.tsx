import type { LoopingVideo as Component } from './types';

export const LoopingVideo: Component = ({ url, onError }) => (
  <video
    src={url}
    onError={onError}
    autoPlay
    loop
    muted
    playsInline
    style={{ width: '100%', height: '100%', objectFit: 'cover' }}
  />
);
