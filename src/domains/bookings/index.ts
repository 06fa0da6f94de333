export { ParkHasOwnApp } from './components/ParkHasOwnApp';
export {
  BookingsOnboardingContext,
  BookingsOnboardingProvider,
} from './data/BookingsOnboardingProvider';
export { useBookingUpkeep, useNoDoubledBookings } from './data/upkeep';
export { useParkOfNewBooking } from './data/useParkOfNewBooking';
export { BookingCard, Bookings, useReservationScreens } from './routes';
export { getHomepageUrl } from './rules/webPages';
export { useAttachReservationSheet } from './sheets';
