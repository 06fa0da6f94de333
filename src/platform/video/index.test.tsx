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

test('resumes the video when the guest returns, unless `isPaused` is set', async () => {
  const listeners = new Set<(state: 'active') => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  /**
   * Simulates that the guest leaves the app, which pauses the player, and then comes back. Returns
   * whether the video plays again.
   */
  const leaveAndReturn = () => {
    mockPlayer.pause();
    for (const listener of listeners) listener('active');
    return mockPlayer.isPlaying;
  };

  const film = await render(<LoopingVideo url="film.mp4" />);
  expect(leaveAndReturn()).toBe(true);
  await film.rerender(<LoopingVideo url="film.mp4" isPaused />);
  expect(leaveAndReturn()).toBe(false);
  // A video without sound doesn’t interrupt the music of other apps.
  const silent = { muted: true, audioMixingMode: 'mixWithOthers' };
  expect(mockPlayer).toMatchObject({ loop: true, ...silent });
  const onError = jest.fn();
  await film.rerender(<LoopingVideo url="film.mp4" hasSound onError={onError} />);
  expect(mockPlayer).toMatchObject({ muted: false, audioMixingMode: 'duckOthers' });
  for (const status of ['loading', 'error']) mockPlayer.tell({ status });
  expect(onError).toHaveBeenCalledTimes(1);
});
