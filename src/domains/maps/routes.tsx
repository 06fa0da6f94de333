import { screenGroup } from '@/core/screenGroup';
import { part } from './lazy';

declare module '@/core/routes' {
  interface Routes {
    InteractiveMapLibre: { parkCode: string };
  }
}

export const useMapScreens = screenGroup({ InteractiveMapLibre: part('InteractiveMapWrapper') });
