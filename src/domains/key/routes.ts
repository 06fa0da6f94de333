import type { ScreenGroup } from '@/app/core/navigation';

export const useKeyScreens: ScreenGroup = () => null;
