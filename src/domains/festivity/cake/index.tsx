import { CalmPage } from '@/app/components/CalmPage';

export const BirthdayCelebration = () => <CalmPage closes />;
export const MicPermission = () => <CalmPage closes />;
export const BirthdayCake = () => <CalmPage closes />;
