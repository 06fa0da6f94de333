import { screenGroup } from '@/app/core/screenGroup';
import { ParksMap } from './screens';

declare module '@/app/core/routes' {
  interface Routes {
    ParksMap: undefined;
  }
}

export const useParkScreens = screenGroup({ ParksMap });
