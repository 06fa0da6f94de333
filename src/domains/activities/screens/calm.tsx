import { CalmPage } from '@/app/components/CalmPage';

export const FormConfirmation = () => <CalmPage closes />;
