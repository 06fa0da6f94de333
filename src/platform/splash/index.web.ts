import { firstScreenIsShown } from '../firstScreen';
import type { Splash } from './types';

export const splash: Splash = {
  hide() {
    // Removes the splash image without a fade. The browser is busy rendering, so a fade would take
    // long and cover the first screen.
    document.getElementById('splash')?.remove();
    // Waits for two frames, because the browser has then painted the first screen.
    requestAnimationFrame(() => requestAnimationFrame(firstScreenIsShown));
  },
};
