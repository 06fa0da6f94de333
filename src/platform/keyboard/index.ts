import { useAnimatedKeyboard } from 'react-native-reanimated';
import type { UseKeyboardOffset } from './types';

export const useKeyboardOffset: UseKeyboardOffset = () =>
  useAnimatedKeyboard({ isStatusBarTranslucentAndroid: true }).height;
