import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ease } from './animations';

const appear = FadeIn.duration(240).easing(ease);
const disappear = FadeOut.duration(200).easing(ease);

interface Props {
  /** Key of the children's content. They fade when it changes. */
  content: string | null | undefined;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Fades between old and new content. The first content appears without a fade, because many fades
 * in a list would be slow.
 */
export function FadeBetween({ content, style, children }: Props) {
  const [first] = useState(content);
  const [isFirst, setIsFirst] = useState(true);
  if (isFirst && content !== first) setIsFirst(false);
  if (isFirst) return <View style={style}>{children}</View>;
  return (
    <Animated.View key={content} entering={appear} exiting={disappear} style={style}>
      {children}
    </Animated.View>
  );
}
