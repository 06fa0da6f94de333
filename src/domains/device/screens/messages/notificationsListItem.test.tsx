import { act, render, screen } from '@testing-library/react-native';
import { NotificationsListItem } from './NotificationsListItem';

test('updates the age of a message while the list is open', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-07-01T14:00Z') });
  const message = { createdAt: new Date().toISOString(), text: 'Your table is booked' };
  await render(<NotificationsListItem message={message} isFirst isLast onPress={jest.fn()} />);
  await act(async () => jest.advanceTimersByTime(5 * 60_000));
  expect(screen.getByText('5 minutes ago')).toBeOnTheScreen();
  jest.useRealTimers();
});
