import type { ViewStyle } from 'react-native';

/**
 * Returns the style of a page that the guest can swipe sideways. Without `touchAction`, browsers
 * would use the swipe for scrolling.
 */
export const swipedPage = (backgroundColor: string) =>
  ({ backgroundColor, touchAction: 'pan-y' }) as ViewStyle;
