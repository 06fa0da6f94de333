import { renderHook } from '@testing-library/react-native';
import { askForReview } from '@/platform/review';
import { useCheckForReview } from './useCheckForReview';

jest.mock('@/platform/review', () => ({ askForReview: jest.fn(async () => {}) }));

test('asks for a review once, when the app starts for the fourth time', async () => {
  const asked: number[] = [];
  for (let start = 1; start <= 6; start++) {
    const { rerender, unmount } = await renderHook(useCheckForReview);
    await rerender({});
    await unmount();
    asked.push(jest.mocked(askForReview).mock.calls.length);
  }
  expect(asked).toEqual([0, 0, 0, 1, 1, 1]);
});
