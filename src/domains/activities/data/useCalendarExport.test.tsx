import { renderHook } from '@testing-library/react-native';
import * as alerts from '@/platform/alert';
import { calendar } from '@/platform/calendar';
import type { ParkActivity } from './activities';
import { useCalendarExport } from './useCalendarExport';

const alert = jest.spyOn(alerts, 'showAlert').mockReturnValue(undefined);
const time = { date: '2026-07-01', displayHint: 'at', startTime: '10:00' };
const owls = { activityId: '1', name: 'Owls', time } as unknown as ParkActivity;

test.each([
  ['notes it down', async () => 'id', 'successText'],
  ['takes it without a word', async () => null, 'errorUnexpected'],
  ['fails', () => Promise.reject(new Error('full')), 'errorUnexpected'],
])('of a calendar that %s the guest reads just that', async (_, save, words) => {
  jest.clearAllMocks();
  jest.spyOn(calendar, 'requestAccess').mockResolvedValue(true);
  jest.spyOn(calendar, 'save').mockImplementation(save as typeof calendar.save);
  const { result } = await renderHook(() => useCalendarExport({ parkCode: 'PKA' }));
  await result.current(owls);
  // Minutes before it begins.
  expect(calendar.save).toHaveBeenCalledWith(expect.objectContaining({ alarm: 15 }));
  expect(alert.mock.calls.map(([, text]) => text)).toEqual([
    `app.activities.addToCalendar.${words}`,
  ]);
});
