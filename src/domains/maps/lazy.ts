import { lazyComponents } from '@/ui/lazyComponents';

export const { part } = lazyComponents(() => import('./screens'));
