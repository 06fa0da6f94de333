export { ParkProvider, useSelectPark } from './data/selectedPark';
export { Bookings } from './screens/Bookings';
