import { makeMutable } from 'react-native-reanimated';
import { simulate } from '../simulatedDevice';
import type { UseKeyboardOffset } from './types';

/** A browser makes room for its keyboard by itself, so this one only opens by hand. */
const height = makeMutable(0);

simulate({ keyboard: (points: number) => height.set(points) });

export const useKeyboardOffset: UseKeyboardOffset = () => height;
