/** The domain's screens, fetched together when the first of them opens. */
export { Booking } from './Booking';
export { Bookings } from './Bookings';
