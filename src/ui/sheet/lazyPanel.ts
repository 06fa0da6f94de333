import { lazyParts } from '../lazyParts';

/** The panel brings the gestures with it, which no first screen needs. */
export const BottomSheetPanel = lazyParts(() => import('./BottomSheetPanel')).part(
  'BottomSheetPanel',
);
