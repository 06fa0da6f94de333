import { act, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SoundContext } from '../data/sounds';
import { Balloons } from './Balloons';

const play = jest.fn();
const onEnd = jest.fn();
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const begin = () =>
  render(
    <GestureHandlerRootView>
      <SoundContext.Provider value={{ play, loadSounds() {} }}>
        <Balloons onEnd={onEnd} />
      </SoundContext.Provider>
    </GestureHandlerRootView>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Simulates only ten frames a second, which makes the tests faster.
  globalThis.requestAnimationFrame = draw =>
    setTimeout(() => draw(performance.now()), 100) as unknown as number;
});
afterEach(() => jest.useRealTimers());

test('the balloons pop one after the other without taps, and `onEnd` is called once', async () => {
  await begin();
  await wait(19_900);
  expect(play).not.toHaveBeenCalled();
  await wait(1650);
  expect(play).toHaveBeenCalledTimes(8);
  expect(onEnd).not.toHaveBeenCalled();
  await wait(60_000);
  expect(play).toHaveBeenCalledTimes(17);
  expect(play).toHaveBeenLastCalledWith({
    sounds: [
      expect.objectContaining({ sound: 'cheering' }),
      expect.objectContaining({ sound: 'congrats' }),
    ],
  });
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('no balloon pops after the component was unmounted', async () => {
  await begin();
  await wait(20_500);
  play.mockClear();
  await screen.unmount();
  await wait(60_000);
  expect(play).not.toHaveBeenCalled();
  expect(onEnd).not.toHaveBeenCalled();
});
