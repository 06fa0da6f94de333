import type { ScreenGroup } from '@/app/core/navigation';

export const useReservationScreens: ScreenGroup = () => null;
