export { GuideProvider, type ReadGuide, useReadGuides } from './data/readGuides';
export { useAtTheParkScreens, useGuidesScreens, useInTheRegionScreens } from './routes';
export { ParkScreen, ParksMap, Start } from './screens';
