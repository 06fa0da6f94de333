import { FadeOut } from 'react-native-reanimated';

/** How a part of a sheet leaves when another one takes its place. */
export const fadeOut = FadeOut;
