import type { SharedValue } from 'react-native-reanimated';

/** The height of the keyboard on the screen, frame by frame; 0 while it is closed. */
export type UseKeyboardOffset = () => Readonly<SharedValue<number>>;
