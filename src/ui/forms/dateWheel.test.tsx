import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getAPIDate } from '@/i18n/dates';
import { CustomDatePicker } from './CustomDatePicker';
import { FormControl } from './FormControl';

const ROW = 40;
const [DAY, MONTH] = [0, 1];

test.each([
  { time: 'without scrolling', turns: [], picked: '2000-07-31' },
  { time: 'immediately after scrolling', turns: [[DAY, 20, 0]], picked: '2000-07-20' },
  {
    time: 'after two columns have stopped shortly after each other',
    turns: [
      [DAY, 20, 60],
      [MONTH, 9, 1000],
    ],
    picked: '2000-09-20',
  },
  {
    time: 'after a shorter month was selected in between',
    turns: [
      [MONTH, 9, 60],
      [MONTH, 8, 1000],
    ],
    picked: '2000-08-31',
  },
  {
    time: 'after a later date than allowed was selected',
    turns: [[MONTH, 12, 0]],
    picked: '2000-10-01',
  },
])(
  'picks the date in the middle of the wheel when the guest presses the button $time',
  async ({ turns, picked }) => {
    jest.useFakeTimers();
    const onChange = jest.fn();
    await render(
      <CustomDatePicker
        initialValue={Date.UTC(2000, 6, 31, 12) / 1000}
        maximumDate={new Date(Date.UTC(2000, 9, 1, 12))}
        onChange={onChange}
        onClose={() => {}}
      />,
    );
    for (const [column = 0, row = 0, milliseconds = 0] of turns) {
      const contentOffset = { x: 0, y: (row - 1) * ROW };
      const wheel = screen.getAllByRole('slider')[column];
      if (wheel) await fireEvent(wheel, 'scroll', { nativeEvent: { contentOffset } });
      await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    }
    await fireEvent.press(screen.getByText('app.forms.labels.pick'));
    expect(onChange).toHaveBeenCalledWith(Date.parse(picked) / 1000);
  },
);

test.each([
  { dates: 'no date after today', part: 'day', row: 31, picked: '2026-12-24' },
  { dates: 'dates of the last 120 years', part: 'year', row: 1, picked: '1906-12-24' },
  {
    dates: 'no date before its first one',
    part: 'day',
    row: 1,
    first: '2026-12-20',
    picked: '2026-12-20',
  },
  {
    dates: 'dates in all twelve months',
    part: 'month',
    row: 13,
    last: '2027-06-30',
    picked: '2026-12-24',
  },
])('a date field accepts $dates', async ({ part, row, first, last, picked }) => {
  jest.useFakeTimers({ now: Date.parse('2026-12-24T23:30+01:00') });
  const change = jest.fn();
  const minimumDate = first ? new Date(first) : undefined;
  const maximumDate = last ? new Date(last) : undefined;
  const limits = { minimumDate, maximumDate };
  await render(<FormControl date testID="field" {...limits} onChangeText={change} />);
  await fireEvent.press(screen.getByTestId('field'));
  const contentOffset = { x: 0, y: (row - 1) * ROW };
  const wheel = screen.getByLabelText(`app.general.${part}`);
  await fireEvent(wheel, 'scroll', { nativeEvent: { contentOffset } });
  await fireEvent.press(screen.getByText('app.forms.labels.pick'));
  expect(getAPIDate(Number(change.mock.calls[0][0]))).toBe(picked);
});
