import { type RefObject, useEffect } from 'react';
import { Keyboard, type ScrollViewInstance } from 'react-native';

/** Scrolls to the end when the keyboard opens, so that a field at the bottom stays visible. */
export function useScrollToEndOnKeyboard(
  scrollRef: RefObject<Pick<ScrollViewInstance, 'scrollToEnd'> | null>,
) {
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () =>
      scrollRef.current?.scrollToEnd({ animated: true }),
    );
    return () => subscription.remove();
  }, [scrollRef]);
}
