import type { ScreenGroup } from '@/app/core/navigation';

export const useActivitiesScreens: ScreenGroup = () => null;
