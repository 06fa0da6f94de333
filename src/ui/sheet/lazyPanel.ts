import { lazyComponents } from '../lazyComponents';

/** Lazy-loaded, because the first screen doesn't need the gesture library. */
export const BottomSheetPanel = lazyComponents(() => import('./BottomSheetPanel')).part(
  'BottomSheetPanel',
);
