import { overlay, screenGroup } from '@/core/screenGroup';
import { part } from './lazy';

declare module '@/core/routes' {
  interface Routes {
    MasonryTest: undefined;
    CoordinateViewMap: {
      coordinate: { latitude: number; longitude: number };
      radius: number;
    };
    Compass: { latitude: number; longitude: number };
  }
}

export const DebugMenu = part('DebugMenu');

export const useDebugScreens = screenGroup({
  MasonryTest: part('MyMasonryList'),
  CoordinateViewMap: part('CoordinateViewMap'),
  Compass: { component: part('Compass'), options: overlay('fade', 'rgba(0,0,0,0.7)') },
});
