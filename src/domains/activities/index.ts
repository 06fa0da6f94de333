export { useStayAtPark } from './data/useStayAtPark';
export { ActivityNavigation, useActivitiesScreens } from './routes';
