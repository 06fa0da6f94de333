import { lazyParts } from '@/ui/lazyParts';

export const { part } = lazyParts(() => import('./screens'));
