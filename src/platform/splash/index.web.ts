import { firstViewIsShown } from '../firstView';
import type { Splash } from './types';

export const splash: Splash = {
  hide() {
    const picture = document.getElementById('splash');
    if (!picture) return;
    picture.style.opacity = '0';
    setTimeout(() => picture.remove(), 300);
    firstViewIsShown();
  },
};
