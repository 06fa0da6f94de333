import { overlay, screenGroup } from '@/app/core/screenGroup';
import { Compass, CoordinateViewMap, MyMasonryList } from './screens';

declare module '@/app/core/routes' {
  interface Routes {
    MasonryTest: undefined;
    CoordinateViewMap: {
      coordinate: { latitude: number; longitude: number };
      radius: number;
    };
    Compass: { latitude: number; longitude: number };
  }
}

export const useDebugScreens = screenGroup({
  MasonryTest: MyMasonryList,
  CoordinateViewMap,
  Compass: { component: Compass, options: overlay('fade', 'rgba(0,0,0,0.7)') },
});
