import { renderHook } from '@testing-library/react-native';
import * as alerts from '@/platform/alert';
import { calendar } from '@/platform/calendar';
import type { Facility } from '@/records/facilities';
import type { ParkActivity } from './activities';
import { useCalendarExport } from './useCalendarExport';

const alert = jest.spyOn(alerts, 'showAlert').mockReturnValue(undefined);
const time = { date: '2026-07-01', displayHint: 'at', startTime: '10:00' };
const price = { description: '€3' };
const owls = { activityId: '1', name: 'Owls', time, price } as unknown as ParkActivity;
const hill = { name: 'Hill', latitude: 52.1, longitude: 5.6 } as Facility;

test.each([
  ['the event was saved', async () => 'id', 'successText'],
  ['the calendar returns no event id', async () => null, 'errorUnexpected'],
  ['the calendar fails', () => Promise.reject(new Error('full')), 'errorUnexpected'],
  ['the app has no permission', undefined, 'errorNoPermissionAfterRequest'],
])(
  'a guest who adds an activity to the calendar sees one alert when %s',
  async (_, save, words) => {
    jest.clearAllMocks();
    jest.spyOn(calendar, 'requestAccess').mockResolvedValue(save !== undefined);
    jest.spyOn(calendar, 'save').mockImplementation(save as typeof calendar.save);
    const { result } = await renderHook(() => useCalendarExport({ parkCode: 'PKA' }));
    // The guest taps twice, which must add only one event.
    await Promise.all([result.current(owls, hill), result.current(owls, hill)]);
    const start = Date.parse('2026-07-01T10:00+02:00') / 1000;
    const entry = {
      title: 'Owls',
      time: { start, end: start + 3600 },
      location: '52.1, 5.6',
      notes: 'app.general.cost: €3',
      // Time between the reminder and the start of the activity, in minutes.
      alarm: 15,
    };
    expect(jest.mocked(calendar.save).mock.calls).toEqual(save ? [[entry]] : []);
    expect(alert.mock.calls.map(([, text]) => text)).toEqual([
      `app.activities.addToCalendar.${words}`,
    ]);
  },
);
