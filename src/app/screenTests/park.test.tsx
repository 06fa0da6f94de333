import { describePressesDeep } from './describePressesDeep';
import { setUpPhone } from './phone';

setUpPhone();

const parkCode = 'PKA';
const danish = { culture: 'da-DK', guest: 'anna' };
const french = { culture: 'fr-FR', guest: 'anna' };

test.each([
  { ...danish, route: 'ContactAndInfo', params: { parkCode } },
  { ...danish, route: 'AtThePark', params: { parkCode }, depth: 1 },
  { ...danish, route: 'InTheRegion', params: { parkCode }, depth: 1 },
  { ...danish, route: 'InTheRegionDetail', params: { parkCode, id: 'P1' } },
  { ...danish, route: 'InTheRegionEventDetail', params: { parkCode, id: 'P4' } },
  { ...danish, route: 'ParksMap', depth: 1 },
  { ...danish, route: 'FacilityBooking', params: { parkCode, reservationId: 'boats' }, depth: 0 },
  { ...french, route: 'FoodAndDrinks', params: { parkCode }, depth: 1 },
  { ...french, route: 'FoodAndDrinksDetail', params: { parkCode, id: 'F3' }, depth: 1 },
  { ...french, route: 'TableBooking', params: { parkCode, restaurantId: 'hoeve' }, depth: 0 },
  { ...french, route: 'ProductCategories', params: { shopId: 7, facilityId: 'F3' }, depth: 1 },
  { ...french, route: 'Activities', params: { parkCode }, depth: 1 },
])('$route', async page => {
  expect(await describePressesDeep(page)).toMatchSnapshot();
});
