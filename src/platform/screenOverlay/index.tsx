import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

interface Props {
  children: ReactNode;
  /** False for what the guest does not see: a screen reader then goes on reading the rest. */
  isModal?: boolean;
}

/**
 * Lifts what stands beside the navigator over its screens. On iOS a full screen covers everything
 * that belongs to the app's root; elsewhere the later view lies above by itself.
 */
export const ScreenOverlay = ({ children, isModal = true }: Props) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      {children}
    </FullWindowOverlay>
  ) : (
    children
  );
