import { FadeOut } from 'react-native-reanimated';

/** Exit animation for a part of a bottom sheet. */
export const fadeOut = FadeOut;
