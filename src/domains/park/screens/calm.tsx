import { CalmPage } from '@/app/components/CalmPage';

export const ParkScreen = () => <CalmPage title="app.tabs.park" illustration="experience" />;
