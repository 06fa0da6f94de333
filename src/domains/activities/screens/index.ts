import '@/ui/lateModules';

export { ActivityNavigation } from '../components/ActivityNavigation';
export { Activities } from './Activities';
export { ActivitiesDetail } from './ActivitiesDetail';
export { ActivitySignup } from './ActivitySignup';
export { BikeRentalWrapper } from './BikeRentalWrapper';
export { FacilityBookingWrapper } from './FacilityBookingWrapper';
export { FormConfirmation } from './FormConfirmation';
