import { type ComponentRef, useEffect, useRef } from 'react';
import type { Text } from 'react-native';

/**
 * Returns a ref for the title of a new screen, popup or sheet. The title gets the keyboard focus.
 */
export function useReadFirst(opening?: unknown) {
  const title = useRef<ComponentRef<typeof Text>>(null);
  useEffect(() => {
    const element = title.current as unknown as HTMLElement | null;
    if (!element) return;
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  }, [opening]);
  return title;
}
