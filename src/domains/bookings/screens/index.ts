import '@/ui/lateModules';

export { BookingCard } from '../components/BookingCard';
export { AttachReservation } from './AttachReservation';
export { Accommodation } from './accommodation/Accommodation';
export { AccommodationGallery } from './accommodation/AccommodationGallery';
export { Bookings } from './Bookings';
export { Booking } from './booking/Booking';
export { TravelCompany } from './company/TravelCompany';
export { TravelCompanyAddress } from './company/TravelCompanyAddress';
export { TravelCompanyBookerScreen } from './company/TravelCompanyBooker';
export { TravelCompanyCompanion } from './company/TravelCompanyCompanion';
export { ExtraDetail } from './extras/ExtraDetail';
export { Products } from './extras/Products';
