import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import type { BackgroundProps } from './backgroundProps';

const hidden = {
  laidOut: { visibility: 'hidden' } as ViewStyle,
  asItWas: { contentVisibility: 'hidden' } as ViewStyle,
};

/**
 * Also excludes the covered content from the Tab key. When it is visible again, the element that
 * had the focus gets it back.
 */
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
    // React makes the content below a full screen visible only after this update.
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
