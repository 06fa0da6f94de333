import type { FadeOut } from 'react-native-reanimated';

/**
 * There is no exit animation in a browser, because the element would outlive the bottom sheet and
 * be visible after it.
 */
export const fadeOut: typeof FadeOut | undefined = undefined;
