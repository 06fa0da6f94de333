import { type ComponentRef, useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';

/** Milliseconds until what opens has come to rest: before, a phone goes on where it was. */
const ARRIVAL = 500;

/** For the title of what has opened over the page, or in its place: a screen reader goes on there. */
export function useReadFirst(opening?: unknown) {
  const title = useRef<ComponentRef<typeof Text>>(null);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (title.current) AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
    }, ARRIVAL);
    return () => clearTimeout(timer);
  }, [opening]);
  return title;
}
