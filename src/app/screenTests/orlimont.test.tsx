import './orlimont';
import { describePressesDeep } from './describePressesDeep';
import { setUpPhone } from './phone';

setUpPhone();

const finn = { culture: 'de-DE', guest: 'finn' };
const stay = { parkCode: 'ORX', bookingReference: '41250021' };

test.each([
  { ...finn, route: 'Reservation', params: stay },
  { ...finn, route: 'ContactAndInfo', params: stay },
  { ...finn, route: 'FoodAndDrinks', params: stay, depth: 1 },
  { ...finn, route: 'AtThePark', params: stay, depth: 1 },
  { ...finn, route: 'KeyInstructions', params: stay, depth: 0 },
  { ...finn, route: 'Account' },
  { ...finn, route: 'SelectLanguageSheet', depth: 0 },
  { ...finn, route: 'AppDeprecated' },
  // Her stay is at a park of the other brand.
  { culture: 'fr-FR', guest: 'anna', route: 'BottomTabs', depth: 0 },
])('$route', async page => {
  expect(await describePressesDeep(page)).toMatchSnapshot();
});
