import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useRef } from 'react';
import type { RootRoutes } from '@/core/routes';
import { POPUP_ANIMATION_EXITING_DURATION, PopupProvider, usePopup } from './PopupProvider';

type Props = NativeStackScreenProps<RootRoutes, 'PopupOverlay'>;

/**
 * Shows a popup on a transparent screen. Code outside a `PopupProvider` can open popups this way.
 */
export function PopupOverlay(props: Props) {
  return (
    <PopupProvider>
      <Opener {...props} />
    </PopupProvider>
  );
}

function Opener({ navigation, route }: Props) {
  const { openPopup } = usePopup();
  const { content, config } = route.params;
  const state = useRef<'opened' | ReturnType<typeof setTimeout>>(undefined);

  // True if the popup's screen must close, but another screen still covers it. Closing has to wait,
  // because `goBack` would close the other screen.
  const isLeaving = useRef(false);
  const leave = useCallback(() => {
    isLeaving.current = !navigation.isFocused();
    if (!isLeaving.current) navigation.goBack();
  }, [navigation]);
  useEffect(
    () => navigation.addListener('focus', () => isLeaving.current && leave()),
    [navigation, leave],
  );

  useEffect(() => {
    if (state.current === 'opened' || !content) return;
    // When a popup closes, a timer closes the transparent screen around it. A new popup uses the
    // same screen, so the timer must stop.
    clearTimeout(state.current);
    state.current = 'opened';
    isLeaving.current = false;
    openPopup({
      component: content,
      disableBackdropClose: true,
      onClose() {
        // Closes the screen after the popup's exit animation.
        state.current = setTimeout(leave, POPUP_ANIMATION_EXITING_DURATION);
        config?.onClose?.();
      },
    });
  }, [leave, content, config, openPopup]);

  return null;
}
