import { useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import type { BackgroundProps } from './backgroundProps';

/** Out of reach for the Tab key as well while it is covered. Then whatever had the focus has it again. */
export function Background({ isCovered, children }: BackgroundProps) {
  useLayoutEffect(() => {
    const { activeElement } = document;
    if (!isCovered || !(activeElement instanceof HTMLElement)) return;
    return () => activeElement.focus({ preventScroll: true });
  }, [isCovered]);

  const reach = { inert: isCovered } as ViewProps;
  return (
    <View {...reach} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
