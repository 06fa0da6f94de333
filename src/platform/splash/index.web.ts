import { firstViewIsShown } from '../firstView';
import type { Splash } from './types';

/** Milliseconds, as `public/index.html` has them. */
const FADE = 100;

export const splash: Splash = {
  hide() {
    const picture = document.getElementById('splash');
    if (!picture) return;
    picture.style.opacity = '0';
    setTimeout(() => picture.remove(), FADE);
    // This frame still has to be painted.
    requestAnimationFrame(() => requestAnimationFrame(firstViewIsShown));
  },
};
