import { describePressesDeep } from './describePressesDeep';
import { setUpPhone } from './phone';

setUpPhone();

const anna = { culture: 'nl-NL', guest: 'anna' };
const booking = { bookingReference: '41250001' };

test.each([
  { ...anna, route: 'Reservation', params: booking },
  { ...anna, route: 'TravelCompany', params: booking },
  { ...anna, route: 'TravelCompanyBooker', params: booking },
  {
    ...anna,
    route: 'TravelCompanyCompanion',
    params: { ...booking, title: 'Ben', index: 2, sequenceNumber: 2, totalCompanions: 2 },
  },
  { ...anna, route: 'Accommodation', params: booking },
  { ...anna, route: 'Products', params: booking },
  { ...anna, route: 'ExtraDetail', params: { ...booking, productId: 'wood' } },
])('$route', async page => {
  expect(await describePressesDeep(page)).toMatchSnapshot();
});
