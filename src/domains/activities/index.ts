export { useActivitiesScreens } from './routes';
export { FormConfirmation } from './screens';
