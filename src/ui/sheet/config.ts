import type { ComponentRef, ComponentType, ReactElement, RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import type { ColorKey } from '../theme/themes';

export interface SheetContentProps {
  /** Ref for the scroll view of content that scrolls itself. */
  scrollViewRef: RefObject<ComponentRef<typeof ScrollView> | null>;
}

export interface BottomSheetConfig {
  component?: ComponentType<SheetContentProps>;
  title?: string;
  /** Storage key for the measured height of the sheet. */
  key?: string;
  /** Makes the sheet as high as possible. By default, it is as high as its content. */
  fullHeight?: boolean;
  /**
   * Height until the content is measured for the first time, in points and without the bottom
   * inset.
   */
  initialHeight?: number;
  /** Limits dragging to the header. Use it for content with its own gestures. */
  panHandleOnly?: boolean;
  backgroundColor?: ColorKey;
  /** Delay before Android renders the content, in milliseconds. */
  delay?: number;
  disableScroll?: boolean;
  overScrollMode?: ScrollViewProps['overScrollMode'];
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];

  /** Shows `noNetworkPopupContent` instead of the sheet if the phone is offline. */
  verifyNetworkBeforeOpening?: boolean;
  noNetworkPopupContent?: ReactElement;
  /**
   * Shows `appVersionLoginDeprecatedContent` instead of the sheet if this version of the app can no
   * longer sign in.
   */
  verifyAppVersionLoginDeprecated?: boolean;
  appVersionLoginDeprecatedContent?: ReactElement;
}
