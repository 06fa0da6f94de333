import type { ScreenGroup } from '@/app/core/navigation';

export const useProfileScreens: ScreenGroup = () => null;
