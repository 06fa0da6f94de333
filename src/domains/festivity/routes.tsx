import { overlay, screenGroup } from '@/core/screenGroup';
import { cake, eggs, wishes } from './parts';

declare module '@/core/routes' {
  interface Routes {
    EggsConfirmation: undefined;
    EggAddedOverlay: undefined;
    WishingTree: undefined;
    MakeAWishConfirmation: undefined;
    /** `mock` shows a sample card, for the debug menu. */
    MakeAWishResult: { mock?: { forWho: string; message: string } } | undefined;
    BirthdayCake: undefined;
    BirthdayCelebration: undefined;
    MicPermission: undefined;
  }
}

export const useFestivityScreens = screenGroup({
  EggsConfirmation: eggs.part('EggsConfirmationScreen'),
  EggAddedOverlay: {
    component: eggs.part('EggAdded'),
    options: overlay('fade', 'rgba(33, 33, 35, 0.9)'),
  },
  WishingTree: wishes.part('WishingTree'),
  MakeAWishConfirmation: wishes.part('MakeAWishConfirmation'),
  MakeAWishResult: wishes.part('MakeAWishResult'),
  BirthdayCake: cake.part('BirthdayCake'),
  BirthdayCelebration: cake.part('BirthdayCelebration'),
  MicPermission: cake.part('MicPermission'),
});
