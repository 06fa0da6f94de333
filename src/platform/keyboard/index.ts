import { useAnimatedKeyboard } from 'react-native-reanimated';
import type { UseKeyboardHeight } from './types';

export const useKeyboardHeight: UseKeyboardHeight = () =>
  useAnimatedKeyboard({ isStatusBarTranslucentAndroid: true }).height;
