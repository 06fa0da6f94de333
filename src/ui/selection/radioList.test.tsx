import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormCheckBox } from './FormCheckBox';
import { RadioButton, RadioList } from './RadioList';

test.each([
  ['no selection', undefined, []],
  ['its first row selected', 1, [0]],
  ['its last row selected', 3, [2]],
])('a radio list that starts with %s selects the row that the guest presses', async (...row) => {
  const [, initialPosition, marked] = row;
  const choose = jest.fn();
  const items = ['eight', 'nine', 'ten'].map(value => ({ value, label: `At ${value}` }));
  await render(<RadioList items={items} initialPosition={initialPosition} onSelect={choose} />);
  const getMarked = () =>
    screen
      .getAllByRole('radio')
      .flatMap((each, index) => (each.props.accessibilityState?.checked ? [index] : []));
  expect(getMarked()).toEqual(marked);
  await fireEvent.press(screen.getByText('At nine'));
  expect(getMarked()).toEqual([1]);
  expect(choose.mock.calls).toEqual([['nine']]);
});

test.each([
  [FormCheckBox, { value: true }, { value: false }, 'RNSVGPath'],
  [RadioButton, { selected: true }, { selected: false }, 'RNSVGCircle'],
])('a selected checkbox or radio button has a mark', async (Choice, chosen, other, mark) => {
  const marks = async (props: object) => {
    await render(<Choice selected={false} {...props} />);
    return screen.container.queryAll(({ type }) => type === mark).length;
  };
  expect(await marks(chosen)).toBeGreaterThan(await marks(other));
});
