import { lazyParts } from '@/ui/lazyParts';

/** No guest needs any of it. */
export const { part, fetch } = lazyParts(() => import('./screens'), { ahead: false });
