import { startOfParkDay } from '@/i18n/dates';
import type { ParkActivity } from '../data/activities';
import { getCalendarTime } from './calendarTimes';

/** How far ahead a programme reaches, today included. */
export const AMOUNT_OF_DAYS = 14;

export interface ProgrammeDay {
  /** A day at the park, "yyyy-MM-dd". */
  date: string;
  activities: ParkActivity[];
  /** The next later day on which there is something to do. */
  nextDate?: string;
}

const DAY = 86_400_000;
/** "yyyy-MM-dd", so many days later. */
export const dayAfter = (date: string, days: number) =>
  new Date(Date.parse(date) + days * DAY).toISOString().slice(0, 10);

/** From the first day to the last one with activities; the quiet ones between them stay. */
export function groupActivitiesByDate(activities: ParkActivity[], today: string): ProgrammeDay[] {
  const days: ProgrammeDay[] = [];
  let nextDate: string | undefined;
  for (let ahead = AMOUNT_OF_DAYS - 1; ahead >= 0; ahead--) {
    const date = dayAfter(today, ahead);
    const ofDay = activities.filter(({ time }) => time?.date === date);
    if (ofDay.length > 0 || nextDate) days.unshift({ date, activities: ofDay, nextDate });
    if (ofDay.length > 0) nextDate = date;
  }
  return days.length > 0 ? days : [{ date: today, activities: [] }];
}

/** Without an end it goes on as long as the day. `now` in unix seconds. */
export function hasEnded({ time }: ParkActivity, now: number) {
  const when = time && getCalendarTime(time);
  return when && 'end' in when && time.displayHint?.toLowerCase() !== 'from' && when.end <= now;
}

/** Unix seconds at which a day "yyyy-MM-dd" begins at the parks. */
export const startOfDay = (date: string) => startOfParkDay(Date.parse(date) / 1000);
