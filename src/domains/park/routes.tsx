import { screenGroup } from '@/app/core/screenGroup';
import { AtThePark, ContactAndInfo, ParksMap } from './screens';

declare module '@/app/core/routes' {
  interface Routes {
    ParksMap: undefined;
    /** How to reach the reception; without a code that of the selected park. */
    ContactAndInfo: { parkCode?: string };
    AtThePark: { category: 'goodToKnow' | 'onThePark'; parkCode?: string };
  }
}

export const useParkScreens = screenGroup({ ParksMap, ContactAndInfo, AtThePark });
