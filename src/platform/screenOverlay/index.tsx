import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

interface Props {
  children: ReactNode;
  /**
   * Keeps screen readers from reaching the screens below. Set it to false if the children are
   * invisible.
   */
  isModal?: boolean;
}

/**
 * Shows its children above all screens. On iOS, the children need a window of their own, because
 * modal screens cover everything that is rendered outside the navigator.
 */
export const ScreenOverlay = ({ children, isModal = true }: Props) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      {children}
    </FullWindowOverlay>
  ) : (
    children
  );
