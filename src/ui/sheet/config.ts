import type { ComponentRef, ComponentType, ReactElement, RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import type { ColorKey } from '../theme/themes';

export interface SheetContentProps {
  /** Ref of the sheet's scroll view, so that the content can scroll it. */
  scrollViewRef: RefObject<ComponentRef<typeof ScrollView> | null>;
}

export interface BottomSheetConfig {
  component?: ComponentType<SheetContentProps>;
  title?: string;
  /**
   * Name under which the sheet's measured height is stored. The sheet has this height when it opens
   * the next time.
   */
  key?: string;
  /** Makes the sheet as high as possible. By default, it is as high as its content. */
  fullHeight?: boolean;
  /**
   * Height of the sheet until its content is measured for the first time, in points. It doesn't
   * include the bottom inset.
   */
  initialHeight?: number;
  /**
   * Lets the guest drag the sheet only by its header. Set this for content with gestures of its
   * own.
   */
  panHandleOnly?: boolean;
  backgroundColor?: ColorKey;
  /**
   * Delay before Android renders the content, in milliseconds. Set it for slow content, so that the
   * sheet opens smoothly.
   */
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
