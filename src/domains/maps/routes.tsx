import { screenGroup } from '@/app/core/screenGroup';
import { InteractiveMapWrapper } from './screens';

declare module '@/app/core/routes' {
  interface Routes {
    InteractiveMapLibre: { parkCode: string };
  }
}

export const useMapScreens = screenGroup({ InteractiveMapLibre: InteractiveMapWrapper });
