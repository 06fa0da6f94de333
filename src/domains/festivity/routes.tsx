import { overlay, screenGroup } from '@/app/core/screenGroup';
import {
  BirthdayCake,
  BirthdayCelebration,
  EggAdded,
  EggsConfirmationScreen,
  MakeAWishConfirmation,
  MakeAWishResult,
  MicPermission,
  WishingTree,
} from './screens';

declare module '@/app/core/routes' {
  interface Routes {
    EggsConfirmation: undefined;
    EggAddedOverlay: undefined;
    WishingTree: undefined;
    MakeAWishConfirmation: undefined;
    MakeAWishResult: { mock?: unknown } | undefined;
    BirthdayCake: undefined;
    BirthdayCelebration: undefined;
    MicPermission: undefined;
  }
}

export const useFestivityScreens = screenGroup({
  EggsConfirmation: EggsConfirmationScreen,
  EggAddedOverlay: { component: EggAdded, options: overlay('fade', 'rgba(33, 33, 35, 0.9)') },
  WishingTree,
  MakeAWishConfirmation,
  MakeAWishResult,
  BirthdayCake,
  BirthdayCelebration,
  MicPermission,
});
