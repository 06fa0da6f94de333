import { lazyParts } from '@/app/components/lazyParts';
import type { ScreenGroup } from '@/app/core/navigation';

const { part } = lazyParts(() => import('./screens'));

export const PaymentConfirmation = part('PaymentConfirmation');

export const useFoodAndDrinksScreens: ScreenGroup = () => null;
