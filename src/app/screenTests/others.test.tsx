import { describePressesDeep } from './describePressesDeep';
import { setUpPhone } from './phone';

setUpPhone();

const german = { culture: 'de-DE', guest: 'anna' };
const english = { culture: 'en-US', guest: 'jonas' };
const key = { parkCode: 'PKA', bookingReference: '41250001' };

test.each([
  { ...german, route: 'KeyScreenPage', params: { showClose: true } },
  { ...german, route: 'KeyShare', params: { ...key, showAllInCombi: true } },
  { ...german, route: 'KeyInstructions', params: key },
  { ...german, route: 'KeyFacilityInstructions', params: { ...key, facilityId: 'F2' } },
  { ...german, route: 'KeyDoesNotWork', params: key },
  { ...german, route: 'PinCode', params: key },
  { ...german, route: 'AppBlocked' },
  { ...german, route: 'AppDeprecated' },
  { ...german, route: 'BookingsOnboarding' },
  { ...english, route: 'Account' },
  { ...english, route: 'SelectLanguageSheet', depth: 0 },
  { culture: 'en-US', route: 'CreateAccount' },
  { ...english, route: 'FeedbackConfirmation' },
  { ...english, route: 'Notifications' },
  { ...english, route: 'LocationServicesOverlay' },
])('$route', async page => {
  expect(await describePressesDeep(page)).toMatchSnapshot();
});
