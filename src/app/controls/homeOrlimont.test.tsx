import './orlimont';
import { setUpPhone, startApp } from './phone';
import { tour } from './tour';

setUpPhone();

test.each([
  { name: 'nobody', culture: 'nl-NL' },
  { name: 'a guest at the resort', culture: 'en-US', guest: 'finn' },
])('all tabs of $name', async ({ culture, guest }) => {
  expect(await tour(() => startApp(culture, guest), 'BottomTabs')).toMatchSnapshot();
});
