import { CalmPage } from '@/app/components/CalmPage';

export const Start = () => <CalmPage title="app.start.intro.title" />;
export const ParkScreen = () => <CalmPage title="app.tabs.park" />;
export const ParksMap = () => <CalmPage closes />;
