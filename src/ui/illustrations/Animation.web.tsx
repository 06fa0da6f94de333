import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyComponents } from '../lazyComponents';
import type { AnimationProps } from './animationProps';

/**
 * Player for Lottie animations. Its module loads only when an animation is shown, because it
 * contains more code than most screens.
 */
const LottiePlayer = lazyComponents(() => import('./LottiePlayer'), { ahead: false }).part(
  'LottiePlayer',
);

/** Plays a Lottie animation once. */
export const Animation = (props: AnimationProps) => (
  <View style={{ width: props.size, height: props.size }} aria-hidden>
    <Suspense>
      <LottiePlayer {...props} />
    </Suspense>
  </View>
);
