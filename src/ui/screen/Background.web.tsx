import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import type { BackgroundProps } from './backgroundProps';

const hidden = {
  laidOut: { visibility: 'hidden' } as ViewStyle,
  asItWas: { contentVisibility: 'hidden' } as ViewStyle,
};

/** Out of reach for the Tab key as well while it is covered. Then what had the focus has it again. */
export function Background({ isCovered, outOfSight, passesFocus, children }: BackgroundProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    const { activeElement } = document;
    const element = view.current as unknown as HTMLElement;
    if (!isCovered || !element.contains(activeElement)) return;
    if (passesFocus) {
      const { testid } = (activeElement as HTMLElement).dataset;
      const same = `[data-testid="${testid}"]:not([inert] *)`;
      document.querySelector<HTMLElement>(same)?.focus({ preventScroll: true });
      return;
    }
    // What lies under a full screen shows only once this change is through.
    return () =>
      queueMicrotask(() => (activeElement as HTMLElement).focus({ preventScroll: true }));
  }, [isCovered, passesFocus]);

  const reach = { inert: isCovered } as ViewProps;
  return (
    <View
      ref={view}
      {...reach}
      style={[{ flex: 1 }, isCovered && outOfSight && hidden[outOfSight]]}
    >
      {children}
    </View>
  );
}
