import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, useContext, useEffect, useEffectEvent } from 'react';
import { takePopups } from '@/core/navigation';
import { usePopup } from '../popup/PopupProvider';

/**
 * Shows new popups above an open bottom sheet that isn't part of a screen. Popups normally open on
 * a new screen, but such a bottom sheet would cover that screen.
 */
export function usePopupsAbove(isOpen: boolean) {
  const belongsToScreen = Boolean(useContext(NavigationContext));
  const popup = usePopup();
  const show = useEffectEvent((component: ReactElement) => {
    // Ignores the new popup if another one is open. `openPopup` would close the open popup without
    // showing the new one.
    if (!popup.isOpen) popup.openPopup({ component, disableBackdropClose: true });
  });

  useEffect(() => {
    if (isOpen && !belongsToScreen) return takePopups(content => show(content));
  }, [isOpen, belongsToScreen]);
}
