import './orlimont';
import { open } from './page';
import { letKeyFail, questions, setUpPhone, startApp } from './phone';
import { tour } from './tour';

setUpPhone();

test.each([
  { name: 'nobody', culture: 'nl-NL' },
  { name: 'a guest at the resort', culture: 'en-US', guest: 'finn' },
])('all tabs of $name', async ({ culture, guest }) => {
  const start = async () => {
    await startApp(culture, guest);
    await letKeyFail();
  };
  expect(await tour(start, 'BottomTabs')).toMatchSnapshot();
});

test('the services are asked for this brand', async () => {
  questions.clear();
  await startApp('en-US', 'finn');
  await open('Reservation', { bookingReference: '41250021' });
  expect(`\n${[...questions].sort().join('\n')}\n`).toMatchSnapshot();
});
