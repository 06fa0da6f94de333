import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * Lifts what stands beside the navigator over its screens. On iOS a full screen covers everything
 * that belongs to the app's root; elsewhere the later view lies above by itself.
 */
export const OverScreens = ({ children }: { children: ReactNode }) =>
  Platform.OS === 'ios' ? <FullWindowOverlay>{children}</FullWindowOverlay> : children;
