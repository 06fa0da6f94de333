import type { FadeOut } from 'react-native-reanimated';

/** In a browser what fades out outlives the sheet around it, and would show again once that is gone. */
export const fadeOut: typeof FadeOut | undefined = undefined;
