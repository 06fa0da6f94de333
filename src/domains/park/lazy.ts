import { lazyParts } from '@/app/components/lazyParts';

export const { part } = lazyParts(() => import('./screens'));
