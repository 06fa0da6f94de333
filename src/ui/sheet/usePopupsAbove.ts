import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, useContext, useEffect, useEffectEvent } from 'react';
import { takePopups } from '@/core/navigation';
import { usePopup } from '../popup/PopupProvider';

/** An open sheet of the whole app gets the popups. One that belongs to a screen lies below them. */
export function usePopupsAbove(isOpen: boolean) {
  const belongsToScreen = Boolean(useContext(NavigationContext));
  const popup = usePopup();
  const show = useEffectEvent((component: ReactElement) => {
    // Opening a popup over another one closes both.
    if (!popup.isOpen) popup.openPopup({ component, disableBackdropClose: true });
  });

  useEffect(() => {
    if (isOpen && !belongsToScreen) return takePopups(content => show(content));
  }, [isOpen, belongsToScreen]);
}
