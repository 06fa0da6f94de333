import type { ComponentRef, ComponentType, ReactElement, RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import type { ColorKey } from '../theme/themes';

export interface SheetContentProps {
  /** Content scrolls itself through this. */
  scrollViewRef: RefObject<ComponentRef<typeof ScrollView> | null>;
}

export interface BottomSheetConfig {
  component?: ComponentType<SheetContentProps>;
  title?: string;
  /** The name under which the sheet's height is remembered across runs. */
  key?: string;
  /** Else the sheet is as high as its content. */
  fullHeight?: boolean;
  /** The height to start with while none is remembered, without the bottom inset. */
  initialHeight?: number;
  /** For content with gestures of its own: only the header can be dragged. */
  panHandleOnly?: boolean;
  backgroundColor?: ColorKey;
  /** Milliseconds until Android mounts the content. */
  delay?: number;
  disableScroll?: boolean;
  overScrollMode?: ScrollViewProps['overScrollMode'];
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];

  /** Without a connection `noNetworkPopupContent` shows in place of the sheet. */
  verifyNetworkBeforeOpening?: boolean;
  noNetworkPopupContent?: ReactElement;
  /** A build too old to sign in with shows `appVersionLoginDeprecatedContent` instead. */
  verifyAppVersionLoginDeprecated?: boolean;
  appVersionLoginDeprecatedContent?: ReactElement;
}
