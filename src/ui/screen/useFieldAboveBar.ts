import { type RefObject, useRef } from 'react';
import type { FocusEvent, HostInstance, ScrollViewInstance } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useKeyboardOffset } from '@/platform/keyboard';
import { BOTTOM_TAB_BAR_HEIGHT_NO_INSET, spaceDefaults } from '../theme/scales';
import { useScreenSize } from './useScreenSize';

/** Height of the buttons above the keyboard, including some space, in points. */
const BAR = BOTTOM_TAB_BAR_HEIGHT_NO_INSET + spaceDefaults.l;

/**
 * Keeps the focused field above a bar of buttons that moves up with the keyboard. Phones keep the
 * field above the keyboard, but not above the bar. Pass the returned function to the scroll view as
 * `onFocus`.
 */
export function useFieldAboveBar(scroller: RefObject<ScrollViewInstance | null>) {
  const { height } = useScreenSize();
  const keyboard = useKeyboardOffset();
  const field = useRef<HostInstance>(null);

  const show = () => {
    const page = scroller.current?.getNativeScrollRef();
    if (!page || !field.current || keyboard.get() === 0) return;
    const hidden = field.current.getBoundingClientRect().bottom + BAR + keyboard.get() - height;
    if (hidden > 0) scroller.current?.scrollTo({ y: page.scrollTop + hidden, animated: false });
  };
  useAnimatedReaction(
    () => keyboard.get(),
    () => scheduleOnRN(show),
  );
  return ({ target }: FocusEvent) => {
    field.current = target as unknown as HostInstance;
    show();
  };
}
