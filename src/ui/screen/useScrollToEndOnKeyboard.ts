import { type RefObject, useEffect } from 'react';
import { Keyboard, type ScrollViewInstance } from 'react-native';

/** Brings the field at the foot of a page above the keyboard. */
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
