export { BookingsOnboardingProvider } from './data/attached';
export { type Park, type ParkListItem, useGetPark, useGetParks } from './data/parks';
export type { MetaReservation, ReservationRecord } from './data/records';
export { key as reservationKey, useGetReservation } from './data/reservation';
export { key as reservationsKey, useGetReservations } from './data/reservations';
export { ParkContext, ParkProvider, useSelectPark } from './data/selectedPark';
export { MetaReservationProvider, useMetaReservation } from './data/sharedBookings';
export { Bookings, useReservationScreens } from './routes';
export { getFullName } from './rules/fullName';
