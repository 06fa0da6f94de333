import type { SharedValue } from 'react-native-reanimated';

/**
 * Returns the height of the keyboard in points, updated in each frame. It is 0 while the keyboard
 * is closed.
 */
export type UseKeyboardOffset = () => Readonly<SharedValue<number>>;
