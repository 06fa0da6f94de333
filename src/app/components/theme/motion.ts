import { Easing } from 'react-native-reanimated';

/** The curve of everything that fades. */
export const ease = Easing.bezier(0.25, 0.1, 0.25, 1);
