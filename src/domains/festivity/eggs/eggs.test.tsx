import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import * as navigation from '@/core/navigation';
import { analytics } from '@/platform/reporting';
import { onShake } from '@/platform/shake';
import { Egg } from './Egg';
import { EggAdded } from './EggAdded';
import { EggCollection } from './EggCollection';
import { easterStatusAtom, eggCollection, findEgg, finishHunt } from './hunt';

jest.useFakeTimers();
jest.mock('@/platform/shake', () => ({ onShake: jest.fn(() => () => {}) }));
const logged = jest.spyOn(analytics, 'logEvent').mockImplementation(() => {});
const opened = jest.spyOn(navigation, 'navigateAsync').mockResolvedValue();
const asked = jest.spyOn(navigation, 'openPopupOverlay').mockImplementation(() => {});

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const eggs = () => screen.queryAllByTestId('egg').length;

beforeEach(() => {
  eggCollection.set([]);
  easterStatusAtom.set('IN_PROGRESS');
  jest.clearAllMocks();
});

test('an Easter egg appears only after `EggCollection` was mounted, counts once when it is tapped twice, and returns in a new hunt', async () => {
  const hosts = (
    <View>
      <Egg />
      <Egg chance={0} />
    </View>
  );
  await render(hosts);
  expect(eggs()).toBe(0);
  await render(<EggCollection />);
  await render(hosts);
  const egg = screen.getByTestId('egg');
  await fireEvent.press(egg);
  await fireEvent.press(egg);
  expect(eggCollection.get()).toHaveLength(1);
  await wait(10_000);
  expect(eggs()).toBe(0);

  await act(async () => finishHunt());
  expect(eggs()).toBe(0);
  await act(async () => easterStatusAtom.set('IN_PROGRESS'));
  expect(eggs()).toBe(1);
});

test('each found egg is counted and shown, and a shake offers a new hunt only after the last one', async () => {
  findEgg({ picked: 0 });
  await render(<EggCollection />);
  expect(logged).not.toHaveBeenCalled();
  await act(async () => findEgg({ picked: 3 }));
  expect(opened).toHaveBeenCalledWith('EggAddedOverlay');
  expect(onShake).not.toHaveBeenCalled();

  await act(async () => finishHunt());
  expect(opened).toHaveBeenCalledTimes(1);
  const counts = logged.mock.calls.map(([, params]) => params);
  expect(counts).toEqual([2, 0].map(egg_count => ({ festivity_name: 'Easter', egg_count })));

  await act(async () => jest.mocked(onShake).mock.lastCall?.[0]());
  await wait(1400);
  expect(asked).not.toHaveBeenCalled();
  await wait(200);
  await render(asked.mock.lastCall?.[0] ?? <View />);
  await fireEvent.press(
    screen.getByRole('button', { name: 'app.festivities.easter.again.confirm' }),
  );
  expect(easterStatusAtom.get()).toBe('IN_PROGRESS');

  // After the second egg hunt, shaking the phone offers another one.
  await act(async () => finishHunt());
  await act(async () => jest.mocked(onShake).mock.lastCall?.[0]());
  await wait(1600);
  expect(asked).toHaveBeenCalledTimes(2);
});

test.each([
  [1, 'one', 'the previous screen'],
  [6, 'six', 'EggsConfirmation'],
  // The guest can find a seventh egg before the screen for the sixth one opens.
  [7, 'six', 'EggsConfirmation'],
])('after %i found eggs, the guest reads "%s" and then sees %s', async (count, word, end) => {
  const ways: string[] = [];
  const way = {
    goBack: () => ways.push('the previous screen'),
    replace: (name: string) => ways.push(name),
  };
  for (let egg = 0; egg < count; egg++) findEgg({ picked: egg });
  await render(<EggAdded navigation={way as never} route={{} as never} />);
  // Simulates a slow phone, which renders the text only after three seconds. The text must still be
  // visible for its full time.
  await wait(3000);
  expect(screen.getByText(`app.festivities.easter.${word}`)).toBeTruthy();
  expect(ways).toEqual([]);
  await wait(2000);
  expect(ways).toEqual([end]);
});
