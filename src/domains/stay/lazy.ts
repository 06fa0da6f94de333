import { lazyParts } from '@/app/components/lazyParts';

export const { part, fetch } = lazyParts(() => import('./screens'));
