import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { AnimationProps } from './animationProps';

/** Plays a Lottie animation once. */
export const Animation = ({ source, size, speed, onFinish }: AnimationProps) => (
  <LottieView
    source={source as AnimationObject}
    autoPlay
    loop={false}
    speed={speed}
    renderMode="HARDWARE"
    onAnimationFinish={isCancelled => !isCancelled && onFinish()}
    onAnimationFailure={onFinish}
    style={{ width: size, height: size }}
  />
);
