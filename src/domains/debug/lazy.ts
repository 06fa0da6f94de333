import { lazyComponents } from '@/ui/lazyComponents';

/** Loaded only when needed, because guests don't use the debug menu. */
export const { part, fetch } = lazyComponents(() => import('./screens'), { ahead: false });
