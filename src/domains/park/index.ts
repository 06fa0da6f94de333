export { GuideProvider, type ReadGuide, useReadGuides } from './data/readGuides';
export { useParkScreens } from './routes';
export { ParkScreen, Start } from './screens';
