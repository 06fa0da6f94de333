import { makeMutable } from 'react-native-reanimated';
import { simulate } from '../simulatedDevice';
import type { UseKeyboardOffset } from './types';

/**
 * Height of the simulated keyboard, in points. A real keyboard isn’t measured, because the browser
 * makes the page smaller when it opens.
 */
const height = makeMutable(0);

simulate({ keyboard: (points: number) => height.set(points) });

export const useKeyboardOffset: UseKeyboardOffset = () => height;
