/** The domain's full screens, fetched together when the first of them opens. */
export { Booking } from './Booking';
