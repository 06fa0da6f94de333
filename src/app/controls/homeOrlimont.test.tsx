import './orlimont';
import { letKeyFail, setUpPhone, startApp } from './phone';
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
