import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, FlatList } from 'react-native';
import { ONBOARDED_KEY } from '@/core/storageKeys';
import { type PermissionAnswer, permissions } from '@/platform/permissions';
import { controls, isOff, open, press, read } from './page';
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
  await open('LocationServicesOverlay');
  const page = read();
  await press(page.includes('Allow access') ? 'button Allow access' : 'button Change access');
  const sheet = read().filter(words => !page.includes(words));
  expect(`\n${[...page, '', ...sheet].join('\n')}\n`).toMatchSnapshot();
});

/** Of the first start. Here no list moves by itself. */
async function turnTo(slide: number) {
  const [list] = screen.container.queryAll(({ props }) => props.pagingEnabled);
  if (!list) throw new Error('There are no slides');
  const { width, height } = Dimensions.get('window');
  const layout = { x: 0, y: 0, width, height };
  await fireEvent(list, 'layout', { nativeEvent: { layout } });
  const nativeEvent = {
    contentOffset: { x: slide * width, y: 0 },
    contentSize: { width: 6 * width, height },
    layoutMeasurement: { width, height },
  };
  await fireEvent.scroll(list, { nativeEvent });
  await settle();
}

test.each([
  ['denied', ['button Allow access', 'button Not now']],
  ['granted', ['button Location is set (off)', 'button Next']],
] as const)('the first start asks for what is needed; the location is %s', async (answer, asks) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(answer);
  await startApp('en-US', undefined, { stored: { [ONBOARDED_KEY]: 'false' } });
  const buttons = [];
  for (const slide of [0, 3, 4, 5]) {
    await turnTo(slide);
    const all = [...controls()].map(([name, it]) => (isOff(it) ? `${name} (off)` : name));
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
  await turnTo(slide);
  await press(`button ${button}`);
  await press('button Close');
  expect(controls().has(`button ${button}`)).toBe(true);
  expect(turn).not.toHaveBeenCalled();
});
