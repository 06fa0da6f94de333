/** The domain's screens, fetched together when the first of them opens. */
export { AttachReservation } from './AttachReservation';
export { Bookings } from './Bookings';
export { Booking } from './booking/Booking';
