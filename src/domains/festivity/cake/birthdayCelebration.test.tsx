/*
 * Checks two screens of the birthday flow with navigation, video and permissions replaced: the
 * video must pause while its screen is out of sight, and a refused microphone must not block the
 * way to the cake.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { permissions } from '@/platform/permissions';
import { LoopingVideo } from '@/platform/video';
import { BirthdayCelebration } from './BirthdayCelebration';
import { MicPermission } from './MicPermission';

/**
 * Jest moves the `jest.mock` calls above these variables, and accepts them in the factories
 * because their names start with `mock`. The factories read them inside functions, so they are set
 * by the time a component renders.
 */
const mockNavigate = jest.fn();
let mockIsInSight = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsInSight,
  useNavigation: () => ({ navigate: mockNavigate }),
}));
// Keeps `firstScreen` pending, so that no deferred job runs in this test.
jest.mock('@/platform/firstScreen', () => ({
  firstScreen: new Promise(() => {}),
  afterFirstScreen() {},
}));
jest.mock('@/platform/keyboard', () => jest.requireActual('@/platform/keyboard/index.web'));
jest.mock('@/platform/video', () => ({ LoopingVideo: jest.fn(() => null) }));

test('the video with the music pauses while another screen covers it', async () => {
  const { rerender } = await render(<BirthdayCelebration />);
  // Reads the props of the latest render, so it must be called again after each `rerender`.
  const isPaused = () => jest.mocked(LoopingVideo).mock.lastCall?.[0].isPaused;
  expect(isPaused()).toBe(false);
  mockIsInSight = false;
  await rerender(<BirthdayCelebration />);
  expect(isPaused()).toBe(true);
});

test('a guest who denies the microphone can continue without it', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('blocked');
  jest.spyOn(permissions, 'openSettings').mockReturnValue(undefined);
  await render(<MicPermission />);
  await fireEvent.press(screen.getByText('app.festivities.birthday.micPermission.cta'));
  expect(request).toHaveBeenCalled();
  // Proves that the refusal alone does not navigate, before the link is pressed.
  expect(mockNavigate).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('app.festivities.birthday.micPermission.ctaAlt'));
  expect(mockNavigate).toHaveBeenCalledWith('BirthdayCake');
});
