import { type ComponentRef, useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';

/**
 * Delay before the screen reader is moved to the title, in milliseconds. It would stay where it is
 * while the new content is still moving.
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
