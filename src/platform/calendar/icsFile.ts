import type { CalendarEvent } from './types';

const moment = (seconds: number) =>
  new Date(seconds * 1000).toISOString().replace(/[-:]|\.\d+/g, '');

/** Escapes the characters that have a special meaning in an iCalendar file. */
const escaped = (text: string) =>
  text.replace(/[\\;,]/g, sign => `\\${sign}`).replace(/\r?\n/g, '\\n');

/**
 * Returns an iCalendar file. Each event needs its own `id`, because calendar apps treat two events
 * with the same id as one.
 */
export function icsFile({ title, time, location, notes, alarm }: CalendarEvent, id: string) {
  const times =
    'day' in time
      ? [`DTSTART;VALUE=DATE:${time.day.replaceAll('-', '')}`]
      : [`DTSTART:${moment(time.start)}`, `DTEND:${moment(time.end)}`];
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Guest app//EN',
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${moment(Date.now() / 1000)}`,
    ...times,
    `SUMMARY:${escaped(title)}`,
    location && `LOCATION:${escaped(location)}`,
    notes && `DESCRIPTION:${escaped(notes)}`,
    ...(alarm
      ? [
          'BEGIN:VALARM',
          'ACTION:DISPLAY',
          `DESCRIPTION:${escaped(title)}`,
          `TRIGGER:-PT${alarm}M`,
          'END:VALARM',
        ]
      : []),
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return lines
    .filter(Boolean)
    .map(line => `${line}\r\n`)
    .join('');
}
