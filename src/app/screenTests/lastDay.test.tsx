import { describePressesDeep } from './describePressesDeep';
import { setUpPhone } from './phone';

setUpPhone();

test.each([
  { culture: 'de-DE', guest: 'ida', route: 'Reservation' },
  { culture: 'da-DK', guest: 'jonas', route: 'Reservation' },
])('the booking of $guest', async page => {
  expect(await describePressesDeep(page)).toMatchSnapshot();
});
