import { firstScreenIsShown } from '../firstScreen';
import type { Splash } from './types';

export const splash: Splash = {
  hide() {
    // At once: fading, it would lie over the first view for as long as that keeps the browser busy.
    document.getElementById('splash')?.remove();
    // This frame still has to be painted.
    requestAnimationFrame(() => requestAnimationFrame(firstScreenIsShown));
  },
};
