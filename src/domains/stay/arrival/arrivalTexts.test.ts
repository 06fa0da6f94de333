import type { Text } from '@/i18n/texts';
import type { ReservationRecord } from '@/records/reservationRecord';
import { getArrivalText, getCheckinText } from './arrivalTexts';

const text: Text = id => id.split('.').at(-1) ?? '';
const time = Date.parse('2026-07-10T12:00:00Z') / 1000;
const timeTill = time + 2 * 3600;

test.each<[ReservationRecord['arrivalTime'], string]>([
  [null, 'unknownArrivalDate'],
  [{ time: 0, timeTill, prefix: 'NONE' }, 'unknownArrivalDate'],
  [{ time, timeTill, prefix: 'NONE' }, 'arrivalTime: from 14:00 - 16:00'],
  [{ time, timeTill: null, prefix: 'AFTER' }, 'arrivalTime: from 14:00'],
  [{ time, timeTill, prefix: 'BEFORE' }, 'arrivalTime: from 14:00'],
  [{ time, timeTill: null, prefix: 'NEXTDAY' }, 'arrivalTime: nextDay, from 14:00'],
])('describes the arrival time %o as "%s"', (arrivalTime, expected) => {
  expect(getArrivalText(text, arrivalTime)).toBe(expected);
});

test.each([
  ['a pitch that is not ready', time, true, /^from .* 14:00$/],
  ['a pitch that is ready', time, false, /^checkinNowText$/],
  ['a pitch without a known time', null, true, /^checkinNowText$/],
])(
  'the subtitle of "Check in now" contains a time only while the pitch isn’t ready: %s',
  (_, readyAt, disabled, expected) => {
    const written: Text = id => (id === 'app.launcher.checkinFrom' ? 'from {0}' : text(id));
    expect(getCheckinText(written, readyAt, disabled)).toMatch(expected);
  },
);
