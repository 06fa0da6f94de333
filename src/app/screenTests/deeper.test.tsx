import { describePressesDeep } from './describePressesDeep';
import { setUpPhone } from './phone';

setUpPhone();

const stay = { parkCode: 'PKA', bookingReference: '41250001' };
const dutch = { culture: 'nl-NL', guest: 'anna', params: stay };
const shop = { shopId: 7, facilityId: 'F3' };

test.each([
  { ...dutch, route: 'AtThePark', through: ['Zwembad'] },
  { ...dutch, route: 'AtThePark', through: ['De Hoeve'], depth: 1 },
  { ...dutch, route: 'Activities', through: ['Pannenkoeken'], depth: 1 },
  { ...dutch, route: 'Activities', through: ['Pannenkoeken', 'Aanmelden'], depth: 1 },
  { ...dutch, route: 'FoodAndDrinks', through: ['De Hoeve', 'Diner'], depth: 1 },
  { ...dutch, route: 'ProductCategories', params: shop, through: ['Bolletjes'], depth: 1 },
  { ...dutch, route: 'Notifications', through: ['berichten'], depth: 1 },
  { ...dutch, route: 'KeyShare', through: ['Ben'], depth: 1 },
])('$route, $through', async page => {
  expect(await describePressesDeep(page)).toMatchSnapshot();
});
