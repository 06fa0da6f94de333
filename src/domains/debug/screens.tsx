import { CalmPage } from '@/app/components/CalmPage';

export const MyMasonryList = () => <CalmPage closes />;
export const CoordinateViewMap = () => <CalmPage closes />;
export const Compass = () => <CalmPage closes />;
