import { lazyComponents } from '@/ui/lazyComponents';

export const { part, fetch } = lazyComponents(() => import('./screens'));
