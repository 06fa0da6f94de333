import { useAnimatedKeyboard } from 'react-native-reanimated';
import type { UseKeyboardOffset } from './types';

/**
 * The app is drawn behind Android’s system bars. Without these options the height would exclude the
 * navigation bar.
 */
const edgeToEdge = {
  isStatusBarTranslucentAndroid: true,
  isNavigationBarTranslucentAndroid: true,
};

export const useKeyboardOffset: UseKeyboardOffset = () => useAnimatedKeyboard(edgeToEdge).height;
