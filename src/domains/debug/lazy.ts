import { lazyComponents } from '@/ui/lazyComponents';

/** No guest needs any of it. */
export const { part, fetch } = lazyComponents(() => import('./screens'), { ahead: false });
