import { useAnimatedKeyboard } from 'react-native-reanimated';
import type { UseKeyboardOffset } from './types';

/** The app reaches to the edges of the screen. Unless told, the library would end it above Android's buttons. */
const edgeToEdge = {
  isStatusBarTranslucentAndroid: true,
  isNavigationBarTranslucentAndroid: true,
};

export const useKeyboardOffset: UseKeyboardOffset = () => useAnimatedKeyboard(edgeToEdge).height;
