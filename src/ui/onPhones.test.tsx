import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { SharedValue } from 'react-native-reanimated';
import { touched } from '@/platform/firstScreen';
import { useKeyboardOffset } from '@/platform/keyboard';
import { StickyBottomBar } from './bars/StickyBottomBar';
import { DateWheel } from './forms/DateWheel';
import { DoubleTapGuard } from './screen/DoubleTapGuard';
import { ScreenScrollContainer } from './screen/ScreenScrollContainer';
import { Text } from './text/Text';

jest.mock('@/platform/keyboard', () => {
  const height = jest.requireActual('react-native-reanimated').makeMutable(0);
  return { useKeyboardOffset: () => height };
});

test('React Native doesn’t remove the empty view that ignores the second tap of a double tap', async () => {
  touched({ pageX: 100, pageY: 200 });
  await render(<DoubleTapGuard />);
  expect(screen.root?.props.collapsable).toBe(false);
});

test('Android announces a text with `aria-live` when the text changes', async () => {
  await render(<Text aria-live="polite">Not found</Text>);
  expect(screen.getByText('Not found').props.accessibilityLiveRegion).toBe('polite');
});

test('screen readers read the selected value of each column of the date wheel', async () => {
  const day = { year: 2026, month: 0, day: 30 };
  await render(<DateWheel day={day} last={day} onChange={() => {}} />);
  const values = screen.getAllByRole('slider').map(column => column.props.accessibilityValue.text);
  expect(values).toEqual(expect.arrayContaining(['30', '2026']));
});

test('the keyboard covers neither the focused field nor the button at the bottom', async () => {
  jest.useFakeTimers();
  const { result: keyboard } = await renderHook(useKeyboardOffset);
  await render(
    <>
      <ScreenScrollContainer testID="page">{null}</ScreenScrollContainer>
      <StickyBottomBar sticksToKeyboard>{null}</StickyBottomBar>
    </>,
  );
  await act(async () => (keyboard.current as SharedValue<number>).set(300));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  const animated = screen.container
    .queryAll(({ props }) => props.jestAnimatedStyle)
    .map(({ props }) => props.jestAnimatedStyle.value);
  // iOS scrolls to the focused field only if this prop is set.
  expect(screen.getByTestId('page').props.automaticallyAdjustKeyboardInsets).toBe(true);
  expect(animated).toEqual([{ paddingBottom: 0 }, { bottom: 300 }]);
});
