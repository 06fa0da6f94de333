import { makeMutable } from 'react-native-reanimated';
import { simulate } from '../simulatedDevice';
import type { UseKeyboardOffset } from './types';

/**
 * Height of the simulated keyboard. Browsers resize the page for a real keyboard, so the real one
 * isn’t measured.
 */
const height = makeMutable(0);

simulate({ keyboard: (points: number) => height.set(points) });

export const useKeyboardOffset: UseKeyboardOffset = () => height;
