import './orlimont';
import { open } from './driver';
import { sentQueries, setUpPhone, startApp, waitForKeyFailure } from './phone';
import { testPresses } from './techniques/presses';

setUpPhone();

const finn = { culture: 'de-DE', guest: 'finn' };
const params = { parkCode: 'ORX', bookingReference: '41250021' };

testPresses([
  { ...finn, route: 'Reservation', params },
  { ...finn, route: 'ContactAndInfo', params },
  { ...finn, route: 'FoodAndDrinks', params, depth: 1 },
  { ...finn, route: 'AtThePark', params, depth: 1 },
  { ...finn, route: 'KeyInstructions', params, depth: 0 },
  { ...finn, route: 'Account' },
  { ...finn, route: 'SelectLanguageSheet', depth: 0 },
  { ...finn, route: 'AppDeprecated' },
  {
    route: 'BottomTabs',
    when: 'the booking belongs to the other brand',
    culture: 'fr-FR',
    guest: 'anna',
    depth: 0,
  },
  { route: 'BottomTabs', when: 'nobody is signed in', culture: 'nl-NL', depth: 0 },
  {
    route: 'BottomTabs',
    when: 'the guest is at the resort',
    guest: 'finn',
    depth: 0,
    steps: [waitForKeyFailure],
  },
]);

test('Orlimont’s app sends its own brand in its queries', async () => {
  sentQueries.clear();
  await startApp({ guest: 'finn' });
  await open('Reservation', { bookingReference: '41250021' });
  expect(`\n${[...sentQueries].sort().join('\n')}\n`).toMatchSnapshot();
});
