import { firstScreenIsShown } from '../firstScreen';
import type { Splash } from './types';

export const splash: Splash = {
  hide() {
    // Removes the image without an animation, because the browser is busy rendering and the fade
    // would cover the first screen.
    document.getElementById('splash')?.remove();
    // Two frames later the first screen has been painted.
    requestAnimationFrame(() => requestAnimationFrame(firstScreenIsShown));
  },
};
