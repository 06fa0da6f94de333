import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Switch } from './Switch';

function Row({ isOn }: { isOn: boolean }) {
  const [selected, setSelected] = useState(isOn);
  return <Switch aria-label="Show password" selected={selected} onChange={setSelected} />;
}

/** Returns on which side the knob is. The knob is the only element with an animated position. */
const side = () => {
  const [knob] = screen.container.queryAll(({ props }) => props.jestAnimatedStyle?.value.transform);
  return knob?.props.jestAnimatedStyle.value.transform[0].translateX > 20 ? 'right' : 'left';
};

test.each([
  [false, 'left', 'right'],
  [true, 'right', 'left'],
])(
  'each press moves the knob of a switch to the other side (initially on: %s)',
  async (isOn, before, after) => {
    jest.useFakeTimers();
    await render(<Row isOn={isOn} />);
    expect(side()).toBe(before);
    for (const next of [after, before]) {
      await fireEvent(screen.getByRole('switch'), 'pressIn');
      await act(() => jest.advanceTimersByTimeAsync(1000));
      expect(side()).toBe(next);
    }
  },
);

test('the knob moves when the switch gets another value without a press', async () => {
  jest.useFakeTimers();
  const draw = (isOn: boolean) => <Switch aria-label="Map" selected={isOn} onChange={() => {}} />;
  await render(draw(false));
  for (const isOn of [true, false]) {
    await screen.rerender(draw(isOn));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(side()).toBe(isOn ? 'right' : 'left');
  }
});
