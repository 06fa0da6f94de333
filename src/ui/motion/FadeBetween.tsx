import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ease } from './animations';

const appear = FadeIn.duration(240).easing(ease);
const disappear = FadeOut.duration(200).easing(ease);

interface Props {
  /**
   * Text that identifies the children. When it changes, the old children fade out and the new ones
   * fade in.
   */
  content: string | null | undefined;
  style?: StyleProp<ViewStyle>;
  /** Lets touches beside the children reach the elements behind them. */
  pointerEvents?: 'box-none';
  children: ReactNode;
}

/**
 * Fades between old and new children. The first children appear without a fade, because many fades
 * in a list would be slow.
 */
export function FadeBetween({ content, children, ...rest }: Props) {
  const [first] = useState(content);
  const [isFirst, setIsFirst] = useState(true);
  if (isFirst && content !== first) setIsFirst(false);
  if (isFirst) return <View {...rest}>{children}</View>;
  return (
    <Animated.View key={content} entering={appear} exiting={disappear} {...rest}>
      {children}
    </Animated.View>
  );
}
