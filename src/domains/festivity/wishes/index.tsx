import { atNight } from './components/atNight';
import { WishingTreeBanner as Banner } from './components/WishingTreeBanner';
import { MakeAWishConfirmation as Confirmation } from './screens/MakeAWishConfirmation';
import { MakeAWishResult as Result } from './screens/MakeAWishResult';
import { WishingTree as Tree } from './screens/WishingTree';

export const WishingTreeBanner = atNight(Banner);
export const WishingTree = atNight(Tree);
export const MakeAWishConfirmation = atNight(Confirmation);
export const MakeAWishResult = atNight(Result);
