import { Easing } from 'react-native-reanimated';

/** Animation for opening, closing and resizing a sheet. */
export const TRANSITION = { duration: 400, easing: Easing.out(Easing.exp) };
export const BACKDROP_ARRIVAL = { duration: 320, easing: Easing.bezier(0.15, 0.1, 0.15, 1) };

export const OPEN_BACKDROP = 0.7;
export const HEADER_HEIGHT = 62;
