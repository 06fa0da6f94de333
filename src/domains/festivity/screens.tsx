import { CalmPage } from '@/app/components/CalmPage';

export const EggsConfirmationScreen = () => <CalmPage closes />;
export const WishingTree = () => <CalmPage closes />;
export const MakeAWishConfirmation = () => <CalmPage closes />;
export const MakeAWishResult = () => <CalmPage closes />;
export const BirthdayCake = () => <CalmPage closes />;
export const BirthdayCelebration = () => <CalmPage closes />;
export const MicPermission = () => <CalmPage closes />;
export const EggAdded = () => <CalmPage closes />;
