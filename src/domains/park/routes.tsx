import { lazyParts } from '@/app/components/lazyParts';
import { screenGroup } from '@/app/core/screenGroup';
import { AtThePark, ParksMap } from './screens/calm';

declare module '@/app/core/routes' {
  interface Routes {
    ParksMap: undefined;
    /** How to reach the reception; without a code that of the selected park. */
    ContactAndInfo: { parkCode?: string };
    AtThePark: { category: 'goodToKnow' | 'onThePark'; parkCode?: string };
  }
}

const { part } = lazyParts(() => import('./screens'));

export const ExtrasSlider = part('ExtrasSlider');
export const ListPractical = part('ListPractical');

export const useParkScreens = screenGroup({
  ParksMap,
  ContactAndInfo: part('ContactAndInfo'),
  AtThePark,
});
