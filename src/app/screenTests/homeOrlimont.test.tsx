import './orlimont';
import { describePresses } from './describePresses';
import { open } from './page';
import { sentQueries, setUpPhone, startApp, waitForKeyFailure } from './phone';

setUpPhone();

test.each([
  { name: 'nobody', culture: 'nl-NL' },
  { name: 'a guest at the resort', culture: 'en-US', guest: 'finn' },
])('all tabs of $name', async ({ culture, guest }) => {
  const start = async () => {
    await startApp(culture, guest);
    await waitForKeyFailure();
  };
  expect(await describePresses(start, 'BottomTabs')).toMatchSnapshot();
});

test('the services are asked for this brand', async () => {
  sentQueries.clear();
  await startApp('en-US', 'finn');
  await open('Reservation', { bookingReference: '41250021' });
  expect(`\n${[...sentQueries].sort().join('\n')}\n`).toMatchSnapshot();
});
