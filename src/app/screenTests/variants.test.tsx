import { describePressesDeep } from './describePressesDeep';
import { setUpPhone } from './phone';

setUpPhone();

test.each([
  { culture: 'en-US', guest: 'karin', params: { bookingReference: '41250044' } },
  { culture: 'fr-FR', guest: 'hugo', params: { bookingReference: '41250036' } },
])('a booking of $guest', async page => {
  expect(await describePressesDeep({ ...page, route: 'Reservation' })).toMatchSnapshot();
});
