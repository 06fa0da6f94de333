export { useActivitiesScreens } from './routes';
