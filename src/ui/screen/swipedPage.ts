import type { ViewStyle } from 'react-native';

/** Of pages side by side. Else a browser takes a swipe for its own, and they lose their way. */
export const swipedPage = (backgroundColor: string) =>
  ({ backgroundColor, touchAction: 'pan-y' }) as ViewStyle;
