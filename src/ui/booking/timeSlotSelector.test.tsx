import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DateSelector } from './DateSelector';
import { StepDate } from './steps/StepDate';
import { TimeSlotSelector } from './TimeSlotSelector';

beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-07-01T12:00+02:00')));

async function openTimes(...times: string[]) {
  const available = times.map(time => ({ timeslot: Date.parse(time) / 1000 }));
  await render(
    <TimeSlotSelector day="2026-07-01" step={60} available={available} onSelect={jest.fn()} />,
  );
}

test.each([
  ['only the next day has free times', '2026-07-02T14:00+02:00'],
  ['all free times have passed', '2026-07-01T09:00+02:00'],
])('shows a message instead of the times when %s', async (_, time) => {
  await openTimes(time);
  expect(screen.queryByTestId('time-selector-button')).toBeNull();
  expect(screen.getByText('app.forms.timeslotselector.noslots')).toBeTruthy();
});

test('lists only the free times of the selected day', async () => {
  await openTimes('2026-07-01T14:00+02:00', '2026-07-02T14:00+02:00');
  expect(screen.getAllByTestId('time-selector-button')).toHaveLength(1);
  expect(screen.queryByText('app.forms.timeslotselector.noslots')).toBeNull();
});

test('the date wheel starts at the selected day', async () => {
  const choose = jest.fn();
  await render(<DateSelector day="2026-07-20" onSelect={choose} />);
  await fireEvent.press(screen.getByTestId('other-date'));
  await fireEvent.press(screen.getByText('app.forms.labels.pick'));
  expect(choose).toHaveBeenCalledWith('2026-07-20');
});

/**
 * Renders the date step with free times and a selected time. Returns the mock function that the
 * step calls to change the form.
 */
async function drawStep(day: string, available: number[], timeslot: number) {
  const change = jest.fn();
  const query = {
    data: available.map(each => ({ timeslot: each })),
    errorUpdateCount: 0,
    isFetching: false,
    refetch: async () => {},
  };
  const values = { day, timeslot, name: '', phone: '', email: '', remarks: '' };
  const form = { values, change, isValid: () => true };
  await render(<StepDate title="" step={60} form={form} query={query} />);
  return change;
}

test('selecting another day clears the selected time, even if the same time is free on both days', async () => {
  const [today, tomorrow] = ['2026-07-01T14:00+02:00', '2026-07-02T14:00+02:00'].map(
    time => Date.parse(time) / 1000,
  ) as [number, number];
  const change = await drawStep('2026-07-02', [today, tomorrow], tomorrow);
  await fireEvent.press(screen.getAllByTestId('date-selector-button')[0] as never);
  expect(change.mock.calls).toStrictEqual([[{ day: '2026-07-01', timeslot: undefined }]]);
});

test('clears the selected time when it has passed', async () => {
  const begin = Date.parse('2026-07-01T14:00+02:00');
  jest.useFakeTimers({ now: begin });
  const change = await drawStep('2026-07-01', [begin / 1000], begin / 1000);
  await act(async () => jest.advanceTimersByTime(60 * 60_000));
  expect(change).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(change).toHaveBeenCalledWith({ timeslot: undefined });
  jest.useRealTimers();
});

test.each([
  ['2026-07-01T00:10+02:00', ['2026-07-01', '2026-07-02', '2026-07-03', '2026-07-04']],
  ['2026-07-01T23:30+02:00', ['2026-07-01', '2026-07-02', '2026-07-03', '2026-07-04']],
  // Daylight saving time ends in the following night, so 25 October has 25 hours.
  ['2026-10-24T23:30+02:00', ['2026-10-24', '2026-10-25', '2026-10-26', '2026-10-27']],
])(
  'at %s, the guest can select today, the next three days, or any other day within a year',
  async (now, days) => {
    jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now));
    const choose = jest.fn();
    await render(<DateSelector onSelect={choose} />);
    for (const tile of screen.getAllByTestId('date-selector-button')) await fireEvent.press(tile);
    expect(choose.mock.calls.flat()).toEqual(days);

    for (const [actionName, end] of [
      ['decrement', days[0]],
      ['increment', days[0]?.replace('2026', '2027')],
    ] as const) {
      await fireEvent.press(screen.getByTestId('other-date'));
      for (const part of ['year', 'month', 'day']) {
        const wheel = screen.getByLabelText(`app.general.${part}`);
        await fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName } });
      }
      await fireEvent.press(screen.getByText('app.forms.labels.pick'));
      expect(choose).toHaveBeenLastCalledWith(end);
    }
  },
);
