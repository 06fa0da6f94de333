export { ActivityNavigation, useActivitiesScreens } from './routes';
