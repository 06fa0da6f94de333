import { lazyComponents } from '@/ui/lazyComponents';

const screens = lazyComponents(() => import('./screens'));
export const { part } = screens;

// Most guests open this tab first: its code comes with what the first page still lacks.
void screens.fetch();
