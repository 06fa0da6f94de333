import { render } from '@testing-library/react-native';
import { LoopingVideo } from '@/platform/video';
import { BirthdayCelebration } from './BirthdayCelebration';

let mockIsInSight = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsInSight,
  useNavigation: () => ({}),
}));
// Nothing comes after it.
jest.mock('@/platform/firstView', () => ({
  firstView: new Promise(() => {}),
  afterFirstView() {},
}));
jest.mock('@/platform/video', () => ({ LoopingVideo: jest.fn(() => null) }));

test('the party’s music rests behind the next page, which listens for a breath', async () => {
  const { rerender } = await render(<BirthdayCelebration />);
  const isPaused = () => jest.mocked(LoopingVideo).mock.lastCall?.[0].isPaused;
  expect(isPaused()).toBe(false);
  mockIsInSight = false;
  await rerender(<BirthdayCelebration />);
  expect(isPaused()).toBe(true);
});
