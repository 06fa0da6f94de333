import { getAPIDate } from './display';
import { parkOffset } from './parkTime';

const HOUR = 3_600_000;
const zoneDatabase = new Intl.DateTimeFormat('sv', {
  timeZone: 'Europe/Amsterdam',
  dateStyle: 'short',
  timeStyle: 'short',
});

test('the offset is that of the zone database in every hour from 1996 to 2040', () => {
  const wrong: string[] = [];
  for (let t = Date.UTC(1996, 0, 1); t < Date.UTC(2041, 0, 1); t += HOUR) {
    const date = new Date(t);
    const hour = Number(zoneDatabase.format(date).slice(11, 13));
    if ((date.getUTCHours() + parkOffset(t) / HOUR) % 24 !== hour) wrong.push(date.toISOString());
  }
  expect(wrong).toEqual([]);
});

test('a birthday before that stays on its day', () => {
  const wrong: string[] = [];
  for (let t = Date.UTC(1925, 0, 1); t < Date.UTC(1996, 0, 1); t += HOUR) {
    const [day, time] = zoneDatabase.format(t).split(' ');
    if (time === '00:00' && getAPIDate(new Date(t)) !== day) wrong.push(day ?? '');
  }
  expect(wrong).toEqual([]);
});
