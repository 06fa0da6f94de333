import { lazyComponents } from '../lazyComponents';

/** The panel brings the gestures with it, which no first screen needs. */
export const BottomSheetPanel = lazyComponents(() => import('./BottomSheetPanel')).part(
  'BottomSheetPanel',
);
