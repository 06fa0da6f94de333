export { BookingsOnboardingProvider } from './data/attached';
export { type Park, type ParkListItem, useGetPark, useGetParks } from './data/parks';
export type { MetaReservation, ReservationRecord } from './data/records';
export { useGetReservation } from './data/reservation';
export { useGetReservations } from './data/reservations';
export { ParkProvider, useSelectPark } from './data/selectedPark';
export { MetaReservationProvider, useMetaReservation } from './data/sharedBookings';
export { Bookings, useReservationScreens } from './routes';
