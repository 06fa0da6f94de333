import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import type { BackgroundProps } from './backgroundProps';

const hidden = {
  laidOut: { visibility: 'hidden' } as ViewStyle,
  asItWas: { contentVisibility: 'hidden' } as ViewStyle,
};

/**
 * Contains content that a bottom sheet, a popup or another tab can cover. Screen readers and the
 * Tab key skip the content while it is covered. Afterwards, the element that had the focus gets it
 * back.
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
    // Returns the focus after React has made the content visible again, because a hidden element
    // can't get the focus.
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
