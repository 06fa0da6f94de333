import { type ComponentRef, useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';

/**
 * Delay before the screen reader moves to the title, in milliseconds. The screen reader would
 * ignore this event while the new content is still moving.
 */
const ARRIVAL = 500;

/**
 * Returns a ref for the title of a new screen, popup or sheet. Screen readers continue with this
 * title. They read it again when `opening` changes.
 */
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
