import { lazyParts } from '@/ui/lazyParts';

export const { part, fetch } = lazyParts(() => import('./screens'));
