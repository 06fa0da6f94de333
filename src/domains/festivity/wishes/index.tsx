import { CalmPage } from '@/app/components/CalmPage';

/** Leads to the wishing tree, or to what has become of the guest's wish. */
export const WishingTreeBanner = () => null;
export const WishingTree = () => <CalmPage closes />;
export const MakeAWishConfirmation = () => <CalmPage closes />;
export const MakeAWishResult = () => <CalmPage closes />;
