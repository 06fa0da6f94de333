import { FadeOut } from 'react-native-reanimated';

/**
 * Exit animation for a part of a bottom sheet. Browsers use `fadeOut.web.ts` instead, which
 * disables the animation.
 */
export const fadeOut = FadeOut;
