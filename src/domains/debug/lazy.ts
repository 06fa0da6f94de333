import { lazyComponents } from '@/ui/lazyComponents';

/** Loads the debug menu’s code only when it is needed, because guests don’t use this menu. */
export const { part, fetch } = lazyComponents(() => import('./screens'), { ahead: false });
