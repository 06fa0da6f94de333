export { Onboarding } from './screens/Onboarding';
