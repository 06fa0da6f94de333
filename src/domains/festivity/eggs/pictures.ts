import egg1 from '@/assets/eggs/egg-1.svg';
import egg2 from '@/assets/eggs/egg-2.svg';
import egg3 from '@/assets/eggs/egg-3.svg';
import egg4 from '@/assets/eggs/egg-4.svg';
import egg5 from '@/assets/eggs/egg-5.svg';
import egg6 from '@/assets/eggs/egg-6.svg';
import egg7 from '@/assets/eggs/egg-7.svg';
import egg8 from '@/assets/eggs/egg-8.svg';

export const eggSVGs = [egg1, egg2, egg3, egg4, egg5, egg6, egg7, egg8];

/** Size of an egg, in points. */
export const EGG = { width: 56, height: 72 };

/** Returns a random angle of at most 13 degrees to either side. */
export const tilt = () => `${((Math.random() - 0.5) / 7) * Math.PI}rad`;
