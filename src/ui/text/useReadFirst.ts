import { type ComponentRef, useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';

/**
 * Delay until the new content has stopped moving, in milliseconds. Before, the screen reader would
 * ignore the event.
 */
const ARRIVAL = 500;

/** Returns a ref for the title of new content. The screen reader continues there. */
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
