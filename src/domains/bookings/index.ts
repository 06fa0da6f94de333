export { ParkHasOwnApp } from './components/ParkHasOwnApp';
export { BookingsOnboardingContext, BookingsOnboardingProvider } from './data/attached';
export { type Facility, useGetFacilities } from './data/facilities';
export { useGetGroupedComboBookings } from './data/groupedBookings';
export {
  type Park,
  type ParkListItem,
  type UnitType,
  useGetPark,
  useGetParks,
  useGetUnitTypes,
  useParkCulture,
  useSelectedLanguageAvailableForPark,
  useSelectedPark,
} from './data/parks';
export {
  type Address,
  type MetaReservation,
  type ReservationRecord,
  reservationKey,
} from './data/records';
export { useGetReservation } from './data/reservation';
export { key as reservationsKey, useGetReservations } from './data/reservations';
export { ParkContext, ParkProvider, useSelectPark } from './data/selectedPark';
export { MetaReservationProvider, useMetaReservation } from './data/sharedBookings';
export { useBookingUpkeep } from './data/upkeep';
export { useParkOfNewBooking } from './data/useParkOfNewBooking';
export { BookingCard, Bookings, useReservationScreens } from './routes';
export { getAmountWithCurrency } from './rules/amount';
export { getFullName } from './rules/fullName';
export { matchName } from './rules/matchName';
export { getHasOwnApp } from './rules/ownApp';
export { getHomepageUrl } from './rules/webPages';
export { useAttachReservationSheet } from './sheets';
