import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import player from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AnimationProps } from './animationProps';

// Uses the app's own copy of the player's WebAssembly file. By default, the library loads the file
// from its vendor's server.
setWasmUrl(player);

export function LottiePlayer({ source, speed, onFinish }: AnimationProps) {
  const [animation, setAnimation] = useState<DotLottie | null>(null);
  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    if (!animation) return;
    const end = () => finish();
    animation.addEventListener('complete', end);
    animation.addEventListener('loadError', end);
    return () => {
      animation.removeEventListener('complete', end);
      animation.removeEventListener('loadError', end);
    };
  }, [animation]);
  return (
    <DotLottieReact
      dotLottieRefCallback={setAnimation}
      data={source as Record<string, unknown>}
      speed={speed}
      autoplay
    />
  );
}
