import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

interface Props {
  children: ReactNode;
  /** Set it to false for invisible content, so that screen readers can still reach the screens. */
  isModal?: boolean;
}

/**
 * Shows its children above all screens, although they are rendered outside the navigator. On iOS
 * that needs a window of its own, because full screens cover the app’s root view.
 */
export const ScreenOverlay = ({ children, isModal = true }: Props) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      {children}
    </FullWindowOverlay>
  ) : (
    children
  );
