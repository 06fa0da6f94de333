import { FlatList } from 'react-native';
import { ONBOARDED_KEY } from '@/core/storageKeys';
import { location } from '@/platform/location';
import { type PermissionAnswer, permissions } from '@/platform/permissions';
import { describePresses, turnToSlide } from './describePresses';
import { controls, isDisabled, open, press, read } from './page';
import { setUpPhone, startApp } from './phone';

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
  const tabs = read();
  const ofProfile = tabs.slice(tabs.indexOf('Location'), tabs.indexOf('Appearance')).join(': ');
  await open('LocationServicesOverlay');
  const page = read();
  await press(page.includes('Allow access') ? 'button Allow access' : 'button Change access');
  const sheet = read().filter(words => !page.includes(words));
  const ask = jest.spyOn(permissions, 'request');
  await press('button Open settings');
  sheet.push(`(asks for ${ask.mock.lastCall?.[0]})`);
  expect(`\n${[ofProfile, '', ...page, '', ...sheet].join('\n')}\n`).toMatchSnapshot();
});

test('who has the phone’s location off can turn it on, or leave', async () => {
  jest.spyOn(location, 'isEnabled').mockResolvedValue(false);
  const start = () => startApp('en-US', 'bob');
  expect(await describePresses(start, 'LocationServicesOverlay')).toMatchSnapshot();
});

test('the first start tells what the app is for', async () => {
  await startApp('en-US', undefined, { stored: { [ONBOARDED_KEY]: 'false' } });
  expect(`\n${read().join('\n')}\n`).toMatchSnapshot();
});

test.each([
  ['denied', ['button Allow access', 'button Not now']],
  ['granted', ['button Location is set (off)', 'button Next']],
] as const)('the first start asks for what is needed; the location is %s', async (answer, asks) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(answer);
  await startApp('en-US', undefined, { stored: { [ONBOARDED_KEY]: 'false' } });
  const buttons = [];
  for (const slide of [0, 3, 4, 5]) {
    await turnToSlide(slide);
    const all = [...controls()].map(([name, it]) => (isDisabled(it) ? `${name} (off)` : name));
    buttons.push(all);
  }
  expect(buttons).toEqual([
    ['button Skip', 'button Next'],
    ['button Log in', 'button Log in later'],
    asks,
    ['button Let’s go'],
  ]);
});

test.each([
  [3, 'Log in'],
  [4, 'Allow access'],
])('who closes what slide %i of the first start has opened stays there', async (slide, button) => {
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  const turn = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
  await startApp('en-US', undefined, { stored: { [ONBOARDED_KEY]: 'false' } });
  await turnToSlide(slide);
  await press(`button ${button}`);
  await press('button Close');
  expect(controls().has(`button ${button}`)).toBe(true);
  expect(turn).not.toHaveBeenCalled();
});
