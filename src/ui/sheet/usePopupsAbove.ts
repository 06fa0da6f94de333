import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, useContext, useEffect, useEffectEvent } from 'react';
import { takePopups } from '@/core/navigation';
import { usePopup } from '../popup/PopupProvider';

/**
 * Shows popups above an open bottom sheet. A sheet that belongs to a screen is below the popups
 * anyway.
 */
export function usePopupsAbove(isOpen: boolean) {
  const belongsToScreen = Boolean(useContext(NavigationContext));
  const popup = usePopup();
  const show = useEffectEvent((component: ReactElement) => {
    // Two popups at once would both close.
    if (!popup.isOpen) popup.openPopup({ component, disableBackdropClose: true });
  });

  useEffect(() => {
    if (isOpen && !belongsToScreen) return takePopups(content => show(content));
  }, [isOpen, belongsToScreen]);
}
