import { getCalendars, getDefaultCalendarSync } from 'expo-calendar';
import { Platform } from 'react-native';
import { calendar } from '.';

jest.mock('expo-calendar', () => ({
  EntityTypes: {},
  getCalendars: jest.fn(),
  getDefaultCalendarSync: jest.fn(),
}));

const createEvent = jest.fn(async (_event: object) => ({ id: '7' }));
const hunt = { title: 'Treasure hunt', time: { day: '2026-07-01' }, alarm: 15 };

test('on Android, saves an all-day event in UTC to a calendar that the app may change', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const holidays = { allowsModifications: false, isPrimary: true };
  const own = { allowsModifications: true, isVisible: true, createEvent };
  jest.mocked(getCalendars).mockResolvedValueOnce([holidays, own] as never);
  expect(await calendar.save(hunt)).toBe('7');
  expect(createEvent).toHaveBeenLastCalledWith({
    title: 'Treasure hunt',
    startDate: new Date('2026-07-01T00:00Z'),
    endDate: new Date('2026-07-02T00:00Z'),
    allDay: true,
    timeZone: 'UTC',
    endTimeZone: 'UTC',
    alarms: [{ relativeOffset: -15 }],
  });

  jest.mocked(getCalendars).mockResolvedValueOnce([holidays] as never);
  expect(await calendar.save(hunt)).toBeUndefined();
});

test('on iOS, saves an all-day event in the phone’s time zone', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.mocked(getDefaultCalendarSync).mockReturnValue({ createEvent } as never);
  await calendar.save(hunt);
  const day = new Date('2026-07-01T00:00');
  expect(createEvent).toHaveBeenLastCalledWith(
    expect.objectContaining({ startDate: day, endDate: day, allDay: true }),
  );

  const [startDate, endDate] = [new Date('2026-07-01T08:00Z'), new Date('2026-07-01T09:30Z')];
  const time = { start: startDate.getTime() / 1000, end: endDate.getTime() / 1000 };
  await calendar.save({ ...hunt, time });
  expect(createEvent).toHaveBeenLastCalledWith(expect.objectContaining({ startDate, endDate }));
});
