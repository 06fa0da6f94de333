import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyComponents } from '../lazyComponents';
import type { AnimationProps } from './animationProps';

/** It weighs more than most screens. */
const LottiePlayer = lazyComponents(() => import('./LottiePlayer'), { ahead: false }).part(
  'LottiePlayer',
);

/** Plays once. */
export const Animation = (props: AnimationProps) => (
  <View style={{ width: props.size, height: props.size }} aria-hidden>
    <Suspense>
      <LottiePlayer {...props} />
    </Suspense>
  </View>
);
