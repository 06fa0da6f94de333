import { useAnimatedKeyboard } from 'react-native-reanimated';

/** How far the keyboard reaches into the screen, frame by frame. */
export const useKeyboardOffset = () =>
  useAnimatedKeyboard({ isStatusBarTranslucentAndroid: true }).height;
