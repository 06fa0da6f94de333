import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DateSelector } from './DateSelector';
import { StepDate } from './steps/StepDate';
import { TimeSlotSelector } from './TimeSlotSelector';

beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-07-01T12:00+02:00')));

test.each([
  ['only the next day has free hours', ['2026-07-02T14:00+02:00'], false],
  ['the free hours are over', ['2026-07-01T09:00+02:00'], false],
  ['an hour is free', ['2026-07-01T14:00+02:00', '2026-07-02T14:00+02:00'], true],
])('when %s, the guest reads so or chooses', async (_, times, isFree) => {
  const available = times.map(time => ({ timeslot: Date.parse(time) / 1000 }));
  await render(
    <TimeSlotSelector day="2026-07-01" step={60} available={available} onSelect={jest.fn()} />,
  );
  expect(screen.queryAllByTestId('time-selector-button')).toHaveLength(isFree ? 1 : 0);
  expect(screen.queryAllByText('app.forms.timeslotselector.noslots')).toHaveLength(isFree ? 0 : 1);
});

test('the date wheel stands on the day that was chosen', async () => {
  const choose = jest.fn();
  await render(<DateSelector day="2026-07-20" onSelect={choose} />);
  await fireEvent.press(screen.getByTestId('other-date'));
  await fireEvent.press(screen.getByText('app.forms.labels.pick'));
  expect(choose).toHaveBeenCalledWith('2026-07-20');
});

test('a chosen hour that goes by while the guest looks on is given up', async () => {
  const begin = Date.parse('2026-07-01T14:00+02:00');
  jest.useFakeTimers({ now: begin });
  const change = jest.fn();
  const timeslot = begin / 1000;
  const query = {
    data: [{ timeslot }],
    errorUpdateCount: 0,
    isFetching: false,
    refetch: async () => {},
  };
  const values = { day: '2026-07-01', timeslot, name: '', phone: '', email: '', remarks: '' };
  const form = { values, change, isValid: () => true };
  await render(<StepDate title="" step={60} form={form} query={query} />);
  await act(async () => jest.advanceTimersByTime(60 * 60_000));
  expect(change).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(change).toHaveBeenCalledWith({ timeslot: undefined });
  jest.useRealTimers();
});
