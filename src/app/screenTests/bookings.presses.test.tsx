import { setUpPhone } from './phone';
import { testPresses } from './techniques/presses';

setUpPhone();

const anna = { culture: 'nl-NL', guest: 'anna' };
const params = { bookingReference: '41250001' };

testPresses([
  { ...anna, route: 'Reservation', params },
  {
    culture: 'en-US',
    guest: 'karin',
    route: 'Reservation',
    params: { bookingReference: '41250044' },
  },
  {
    culture: 'fr-FR',
    guest: 'hugo',
    route: 'Reservation',
    params: { bookingReference: '41250036' },
  },
  // Ida and Jonas leave today or tomorrow, so the screen of their booking is about the departure.
  { culture: 'de-DE', guest: 'ida', route: 'Reservation' },
  { culture: 'da-DK', guest: 'jonas', route: 'Reservation' },
  { ...anna, route: 'TravelCompany', params },
  { ...anna, route: 'TravelCompanyBooker', params },
  {
    ...anna,
    route: 'TravelCompanyCompanion',
    params: { ...params, title: 'Ben', index: 2, sequenceNumber: 2, totalCompanions: 2 },
  },
  { ...anna, route: 'Accommodation', params },
  { ...anna, route: 'Products', params },
  { ...anna, route: 'ExtraDetail', params: { ...params, productId: 'wood' } },
]);
