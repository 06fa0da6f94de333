import { getAPIDate } from './display';
import { parkOffset } from './parkTime';

const HOUR = 3_600_000;
const timeZone = 'Europe/Amsterdam';

test('calculates the correct time zone offset for every hour from 1996 to 2040', () => {
  const end = Date.UTC(2041, 0, 1);
  const wrong: string[] = [];
  let t = Date.UTC(1996, 0, 1);
  while (t < end) {
    const zoned = Temporal.Instant.fromEpochMilliseconds(t).toZonedDateTimeISO(timeZone);
    const offset = zoned.offsetNanoseconds / 1e6;
    const change = zoned.getTimeZoneTransition('next')?.epochMilliseconds ?? end;
    for (; t < Math.min(change, end); t += HOUR) {
      if (parkOffset(t) !== offset) wrong.push(new Date(t).toISOString());
    }
  }
  // Shows only the first wrong times, because thousands of them would hide other failures.
  expect(wrong.slice(0, 5)).toEqual([]);
});

test('a birth date since 1925, stored as midnight at the parks, is formatted as the same date', () => {
  const wrong: string[] = [];
  let day = Temporal.PlainDate.from('1925-01-01');
  for (; day.year < 1996; day = day.add({ days: 1 })) {
    const midnight = new Date(day.toZonedDateTime(timeZone).epochMilliseconds);
    if (getAPIDate(midnight) !== String(day)) wrong.push(String(day));
  }
  expect(wrong).toEqual([]);
});
