import { CalmPage } from '@/app/components/CalmPage';

export const EggCollection = () => null;
export const EggAdded = () => <CalmPage closes />;
export const EggsConfirmationScreen = () => <CalmPage closes />;
