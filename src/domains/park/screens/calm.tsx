import { CalmPage } from '@/app/components/CalmPage';

export const Start = () => <CalmPage title="app.start.intro.title" illustration="discover" />;
export const ParkScreen = () => <CalmPage title="app.tabs.park" illustration="experience" />;
export const ParksMap = () => <CalmPage closes />;
