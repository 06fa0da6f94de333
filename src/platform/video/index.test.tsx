import { render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { LoopingVideo } from '.';

const mockPlayer = {
  isPlaying: false,
  play() {
    this.isPlaying = true;
  },
  pause() {
    this.isPlaying = false;
  },
  tell: (_: { status: string }) => {},
  addListener(_: string, listener: (change: { status: string }) => void) {
    mockPlayer.tell = listener;
    return { remove() {} };
  },
};
jest.mock('expo-video', () => ({
  useVideoPlayer(_: string, setUp: (player: object) => void) {
    setUp(mockPlayer);
    return mockPlayer;
  },
  VideoView: 'VideoView',
}));

test('a film goes on when the guest is back, unless something covers it', async () => {
  const listeners = new Set<(state: 'active') => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  /** Both phones' halves of the library stop the player on the way out. */
  const leaveAndReturn = () => {
    mockPlayer.pause();
    for (const listener of listeners) listener('active');
    return mockPlayer.isPlaying;
  };

  const film = await render(<LoopingVideo url="film.mp4" />);
  expect(leaveAndReturn()).toBe(true);
  await film.rerender(<LoopingVideo url="film.mp4" isPaused />);
  expect(leaveAndReturn()).toBe(false);
  // The guest's music goes on, unless the film can be heard.
  const silent = { muted: true, audioMixingMode: 'mixWithOthers' };
  expect(mockPlayer).toMatchObject({ loop: true, ...silent });
  const onError = jest.fn();
  await film.rerender(<LoopingVideo url="film.mp4" hasSound onError={onError} />);
  expect(mockPlayer).toMatchObject({ muted: false, audioMixingMode: 'duckOthers' });
  for (const status of ['loading', 'error']) mockPlayer.tell({ status });
  expect(onError).toHaveBeenCalledTimes(1);
});
