import { lazyComponents } from '@/ui/lazyComponents';

const screens = lazyComponents(() => import('./screens'));
export const { part } = screens;

// Loads the module immediately, because most guests open the tab with the bookings first.
void screens.fetch();
