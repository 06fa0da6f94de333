import {
  EntityTypes,
  type ExpoCalendar,
  getCalendarPermissions,
  getCalendars,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from 'expo-calendar';
import { Platform } from 'react-native';
import { withTimeout } from '../withTimeout';
import type { Calendar, CalendarEvent } from './types';

export type { CalendarEvent } from './types';

const isAndroid = () => Platform.OS === 'android';

/**
 * Returns the calendar for new events. On Android, which has no default calendar, this is the
 * primary calendar if the app may change it, or else the first calendar that the app may change.
 */
async function getCalendar(): Promise<ExpoCalendar | undefined> {
  if (!isAndroid()) return getDefaultCalendarSync();
  const own = (await getCalendars(EntityTypes.EVENT)).filter(
    ({ allowsModifications, isVisible }) => allowsModifications && isVisible !== false,
  );
  return own.find(({ isPrimary }) => isPrimary) ?? own[0];
}

/**
 * Converts an event’s time for the native module. An all-day event starts at midnight UTC on
 * Android, and at midnight of the phone’s time zone on iOS.
 */
function datesOf(time: CalendarEvent['time']) {
  if ('start' in time) {
    return { startDate: new Date(time.start * 1000), endDate: new Date(time.end * 1000) };
  }
  if (!isAndroid()) {
    const startDate = new Date(`${time.day}T00:00:00`);
    return { startDate, endDate: startDate, allDay: true };
  }
  const startDate = new Date(time.day);
  const endDate = new Date(startDate.getTime() + 86_400_000);
  return { startDate, endDate, allDay: true, timeZone: 'UTC', endTimeZone: 'UTC' };
}

async function save({ title, time, location, notes, alarm }: CalendarEvent) {
  const event = await (await getCalendar())?.createEvent({
    title,
    ...datesOf(time),
    ...(location && { location }),
    ...(notes && { notes }),
    ...(alarm && { alarms: [{ relativeOffset: -alarm }] }),
  });
  return event?.id;
}

const SAVE_TIMEOUT_MS = 10_000;

/**
 * Limits the permission to adding events. iOS can grant that without access to the existing events.
 */
const TO_ADD_ONLY = true;

export const calendar: Calendar = {
  requestAccess: async () =>
    (await getCalendarPermissions(TO_ADD_ONLY)).granted ||
    (await requestCalendarPermissions(TO_ADD_ONLY)).granted,
  save: event => withTimeout(SAVE_TIMEOUT_MS, save(event)),
};
