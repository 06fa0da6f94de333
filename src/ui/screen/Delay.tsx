import { type ReactNode, useEffect, useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

interface Props {
  ms?: number;
  children: ReactNode;
  placeholder?: ReactNode;
  fadeIn?: boolean;
}

export function Delay({ ms = 400, children, placeholder = null, fadeIn = true }: Props) {
  const [isOver, setIsOver] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);

  if (!isOver) return placeholder;
  if (!fadeIn) return children;
  return (
    <Animated.View entering={FadeIn} style={{ flex: 1 }}>
      {children}
    </Animated.View>
  );
}
