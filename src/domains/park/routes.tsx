import type { ScreenGroup } from '@/app/core/navigation';
import { PaymentConfirmation } from '@/domains/shop';

export const useAtTheParkScreens: ScreenGroup = stack => (
  <stack.Screen name="PaymentConfirmation" component={PaymentConfirmation} />
);
export const useInTheRegionScreens: ScreenGroup = () => null;
export const useGuidesScreens: ScreenGroup = () => null;
