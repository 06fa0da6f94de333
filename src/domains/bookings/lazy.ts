import { lazyParts } from '@/app/components/lazyParts';

export const { part, fetch } = lazyParts(() => import('./screens'));

// Most guests open this tab first: its code comes with what the first page still lacks.
void fetch();
