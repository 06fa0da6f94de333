import type { FadeOut } from 'react-native-reanimated';

/**
 * Disables the exit animation in browsers, because the fading element would still be visible after
 * its bottom sheet has closed.
 */
export const fadeOut: typeof FadeOut | undefined = undefined;
