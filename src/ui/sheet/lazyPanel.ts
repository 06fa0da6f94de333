import { lazyComponents } from '../lazyComponents';

/**
 * Panel of a bottom sheet. It is lazy-loaded, because the first screen doesn't need the gesture
 * library.
 */
export const BottomSheetPanel = lazyComponents(() => import('./BottomSheetPanel')).part(
  'BottomSheetPanel',
);
