import { fireEvent, render, screen } from '@testing-library/react-native';
import { RadioList } from './RadioList';

test.each([
  ['nothing', undefined, []],
  ['its first row', 1, [0]],
  ['its last row', 3, [2]],
])('a list that begins with %s marks just that, and then what is pressed', async (...row) => {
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
