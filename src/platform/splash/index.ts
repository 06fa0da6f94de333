import { hide } from 'expo-splash-screen';
import { firstViewIsShown } from '../firstView';
import type { Splash } from './types';

export const splash: Splash = {
  hide() {
    hide();
    firstViewIsShown();
  },
};
