import { type ComponentRef, useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';

/**
 * Delay before the screen reader jumps to the title, in milliseconds. The screen reader ignores the
 * jump while the new content is still moving.
 */
const ARRIVAL = 500;

/**
 * Returns a ref for the title of a new screen, popup or bottom sheet. The screen reader jumps to
 * this title and reads it. It does so again when `opening` changes.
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
