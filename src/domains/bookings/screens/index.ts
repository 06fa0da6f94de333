/** The domain's screens, fetched together when the first of them opens. */
export { BookingCard } from '../components/BookingCard';
export { AttachReservation } from './AttachReservation';
export { Bookings } from './Bookings';
export { Booking } from './booking/Booking';
export {
  Accommodation,
  AccommodationGallery,
  ExtraDetail,
  Products,
  TravelCompany,
  TravelCompanyAddress,
  TravelCompanyBookerScreen,
  TravelCompanyCompanion,
} from './soon';
