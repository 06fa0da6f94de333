import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomIcon } from '../icons/CustomIcon';
import { Button } from './Button';
import { RoundIconButton } from './RoundIconButton';

function SendOnce() {
  const [isSending, setIsSending] = useState(false);
  return (
    <Button disabled={isSending} onPress={() => setIsSending(true)}>
      <Button.Text>Send</Button.Text>
    </Button>
  );
}

/**
 * Returns the opacity of the button. On phones, the animated style replaces the opacity in `style`.
 */
const opacity = () => screen.getByRole('button').props.jestAnimatedStyle.value.opacity;

test('a button becomes more transparent when a press disables it', async () => {
  jest.useFakeTimers();
  await render(<SendOnce />);
  expect(opacity()).toBe(1);
  await fireEvent.press(screen.getByRole('button'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(opacity()).toBe(0.4);
});

test('a button ignores the second tap of a double tap, and accepts a later tap', async () => {
  jest.useFakeTimers();
  const send = jest.fn();
  await render(<Button onPress={send} />);
  const press = (times: number) =>
    act(async () => {
      const { onClick } = screen.getByRole('button').props;
      for (let touch = 0; touch < times; touch++) onClick({});
    });
  await press(2);
  expect(send).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await press(1);
  expect(send).toHaveBeenCalledTimes(2);
});

test('a button accepts a press immediately after it was disabled and enabled again', async () => {
  const send = jest.fn();
  const { rerender } = await render(<Button onPress={send} />);
  for (const busy of [{ disabled: true }, { 'aria-busy': true }]) {
    await fireEvent.press(screen.getByRole('button'));
    await rerender(<Button onPress={send} {...busy} />);
    await rerender(<Button onPress={send} />);
  }
  await fireEvent.press(screen.getByRole('button'));
  expect(send).toHaveBeenCalledTimes(3);
});

test('an icon has a dot only with `showBadge`', async () => {
  const dots = () =>
    screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.borderWidth).length;
  for (const showBadge of [true, false]) {
    await render(
      <>
        <RoundIconButton icon="information-circular" aria-label="Messages" showBadge={showBadge} />
        <CustomIcon name="information-circular" showBadge={showBadge} />
      </>,
    );
    expect(dots()).toBe(showBadge ? 2 : 0);
  }
});
