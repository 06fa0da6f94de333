import { render, screen } from '@testing-library/react-native';
import { touched } from '@/platform/firstView';
import { DateWheel } from './forms/DateWheel';
import { SecondTap } from './screen/SecondTap';
import { Text } from './text/Text';

test('a phone keeps the view that only catches a tap', async () => {
  touched({ pageX: 100, pageY: 200 });
  await render(<SecondTap />);
  expect(screen.root?.props.collapsable).toBe(false);
});

test('a text that changes is read aloud', async () => {
  await render(<Text aria-live="polite">Not found</Text>);
  expect(screen.getByText('Not found').props.accessibilityLiveRegion).toBe('polite');
});

test('each column of a date is read with what is chosen in it', async () => {
  const day = { year: 2026, month: 0, day: 30 };
  await render(<DateWheel day={day} last={day} onChange={() => {}} />);
  const values = screen.getAllByRole('slider').map(column => column.props.accessibilityValue.text);
  expect(values).toEqual(expect.arrayContaining(['30', '2026']));
});
