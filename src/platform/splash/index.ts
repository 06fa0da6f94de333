import { hide } from 'expo-splash-screen';
import { firstScreenIsShown } from '../firstScreen';
import type { Splash } from './types';

export const splash: Splash = {
  hide() {
    hide();
    firstScreenIsShown();
  },
};
