import { useAnimatedKeyboard } from 'react-native-reanimated';
import type { UseKeyboardOffset } from './types';

/**
 * Options for Android, where the app extends behind the system bars. Without these options, the
 * keyboard’s height would exclude the navigation bar.
 */
const edgeToEdge = {
  isStatusBarTranslucentAndroid: true,
  isNavigationBarTranslucentAndroid: true,
};

export const useKeyboardOffset: UseKeyboardOffset = () => useAnimatedKeyboard(edgeToEdge).height;
