import { act } from '@testing-library/react-native';
import { globalNavigationRef } from '@/core/navigation';
import { type PermissionAnswer, permissions } from '@/platform/permissions';
import { press, read } from './page';
import { settle, setUpPhone, startApp } from './phone';

setUpPhone();

type Answers = [whileOpen: PermissionAnswer, atAnyTime: PermissionAnswer];

/** Bob is checked in on his arrival, if he lets the app know where he is. Anna needs that for the map alone. */
test.each<[guest: string, ...Answers]>([
  ['bob', 'granted', 'granted'],
  ['bob', 'granted', 'denied'],
  ['bob', 'blocked', 'blocked'],
  ['bob', 'denied', 'denied'],
  ['anna', 'granted', 'denied'],
  ['anna', 'denied', 'denied'],
])('what %s reads of the location: %s while the app is open, %s at any time', async (...row) => {
  const [guest, whileOpen, atAnyTime] = row;
  jest
    .spyOn(permissions, 'check')
    .mockImplementation(async name => (name === 'backgroundLocation' ? atAnyTime : whileOpen));
  await startApp('en-US', guest);
  const state = { routes: [{ name: 'LocationServicesOverlay' }] };
  await act(async () => globalNavigationRef.resetRoot(state as never));
  await settle();
  const page = read();
  await press(page.includes('Allow access') ? 'button Allow access' : 'button Change access');
  const sheet = read().filter(words => !page.includes(words));
  expect(`\n${[...page, '', ...sheet].join('\n')}\n`).toMatchSnapshot();
});
