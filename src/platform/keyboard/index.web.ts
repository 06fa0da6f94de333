import { makeMutable } from 'react-native-reanimated';
import { simulate } from '../simulatedDevice';
import type { UseKeyboardOffset } from './types';

/**
 * Height of the simulated keyboard, in points. The app ignores a real keyboard, because the browser
 * already makes the page smaller when the keyboard opens.
 */
const height = makeMutable(0);

simulate({ keyboard: (points: number) => height.set(points) });

export const useKeyboardOffset: UseKeyboardOffset = () => height;
