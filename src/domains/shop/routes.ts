import { lazyScreen } from '@/app/components/lazyScreen';
import type { ScreenGroup } from '@/app/core/navigation';

const load = () => import('./screens');

export const PaymentConfirmation = lazyScreen(load, 'PaymentConfirmation');

export const useFoodAndDrinksScreens: ScreenGroup = () => null;
