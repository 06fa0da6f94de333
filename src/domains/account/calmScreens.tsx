import { CalmPage } from '@/app/components/CalmPage';

export const ProfileScreen = () => <CalmPage title="app.tabs.profile" />;
export const ReAuthenticate = () => <CalmPage closes />;
export const FeedbackConfirmation = () => <CalmPage closes />;
