import { screenGroup } from '@/app/core/screenGroup';
import { part } from './lazy';

declare module '@/app/core/routes' {
  interface Routes {
    InteractiveMapLibre: { parkCode: string };
  }
}

export const useMapScreens = screenGroup({ InteractiveMapLibre: part('InteractiveMapWrapper') });
