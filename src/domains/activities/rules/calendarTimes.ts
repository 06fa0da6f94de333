import { atParkTime, startOfParkDay } from '@/i18n/dates';
import type { CalendarEvent } from '@/platform/calendar';
import type { ActivityTime } from '../data/activities';

const HOUR = 3600;

/**
 * Returns the time of the activity's calendar event, or undefined if the activity has no usable
 * times.
 */
export function getCalendarTime(time: ActivityTime): CalendarEvent['time'] | undefined {
  const { date, startTime, endTime } = time;
  const hint = time.displayHint?.toLowerCase();
  if (!date) return undefined;
  if (hint === 'openallday') return { day: date };

  const noon = Date.parse(date) / 1000 + 12 * HOUR;
  const start = startTime ? atParkTime(noon, startTime) : undefined;
  const end = endTime ? atParkTime(noon, endTime) : undefined;
  if (hint === 'fromto' && start && end && endTime) {
    // If the end is earlier than the start, it is on the next day.
    return { start, end: end > start ? end : atParkTime(startOfParkDay(noon, 1), endTime) };
  }
  if ((hint === 'from' || hint === 'at') && start) return { start, end: start + HOUR };
  if (hint === 'to' && end) return { start: end - HOUR, end };
  return undefined;
}
