import { render, screen } from '@testing-library/react-native';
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
