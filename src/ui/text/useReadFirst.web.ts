import { type ComponentRef, useEffect, useRef } from 'react';
import type { Text } from 'react-native';

/** For the title of what has opened over the page, or in its place: the focus goes on there. */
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
