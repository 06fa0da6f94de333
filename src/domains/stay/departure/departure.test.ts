import { atParkTime } from '@/i18n/dates/parkTime';
import english from '@/i18n/messages/en-US';
import type { ReservationRecord } from '@/records/reservationRecord';
import { getCheckoutTasks, getDepartureDays, getLeaveText, hasConnectingStay } from './departure';

const at = (time: string) => Date.parse(time) / 1000;
const DAY = 24 * 3600;

test.each([
  ['an ordinary day', '2026-07-09T22:00:00Z', '8:29', '2026-07-10T06:29:00Z'],
  [
    'the day on which daylight saving time begins',
    '2026-03-28T23:00:00Z',
    '8:29',
    '2026-03-29T06:29:00Z',
  ],
  [
    'the day on which daylight saving time ends',
    '2026-10-24T22:00:00Z',
    '23:59',
    '2026-10-25T22:59:00Z',
  ],
])(
  'on %s, the day at the park begins at %s UTC, and %s at the park is %s UTC',
  (_, day, time, expected) => {
    expect(atParkTime(at(day), time)).toBe(at(expected));
  },
);

test('the guest can select a departure time on the departure day or on the day before', () => {
  // The day before this departure has only 23 hours, because daylight saving time begins on it.
  const departure = at('2026-03-29T22:00:00Z');
  expect(getDepartureDays(departure, departure - 9 * DAY)).toEqual([
    at('2026-03-28T23:00:00Z'),
    departure,
  ]);
  expect(getDepartureDays(departure, departure)).toEqual([departure]);
  expect(getDepartureDays(undefined, departure)).toEqual([]);
});

test('two bookings are connected when the second one starts or continues on the departure day of the first one', () => {
  const booking = { arrivalDate: at('2026-07-10'), departureDate: at('2026-07-14') };
  const other = (day: string) => [booking, { arrivalDate: at(day) }];
  expect(hasConnectingStay(booking, other('2026-07-14T15:00Z'))).toBe(true);
  expect(hasConnectingStay(booking, other('2026-07-15'))).toBe(false);
  expect(hasConnectingStay(booking, [booking])).toBe(false);
  const until = (day: string) => [{ arrivalDate: at('2026-07-10'), departureDate: at(day) }];
  expect(hasConnectingStay(booking, until('2026-07-17'))).toBe(true);
  expect(hasConnectingStay(booking, until('2026-07-13'))).toBe(false);
});

const departureDate = at('2026-07-14T00:00+02:00');
const house: ReservationRecord = { status: 'ARRIVED', lockType: 'SaltoNeo', departureDate };
const now = departureDate;

test.each<[string, string, string, ReservationRecord]>([
  ['a house', 'enabled', 'enabled', house],
  ['a pitch with a lock', 'none', 'enabled', { ...house, unitTypeIndicator: 'CAMPING' }],
  ['a house without a lock', 'enabled', 'none', { ...house, lockType: null }],
  ['a booking before the arrival', 'disabled', 'disabled', { ...house, status: 'BOOKED' }],
  ['a booking after the check-out', 'disabled', 'disabled', { ...house, status: 'DEPARTED' }],
])(
  'for %s, the task "cleaning" is %s and the task "check-out" is %s',
  (_, cleaning, checkout, booking) => {
    const read = (task?: { disabled: boolean }) =>
      !task ? 'none' : task.disabled ? 'disabled' : 'enabled';
    const tasks = getCheckoutTasks(booking, { hasCleaningTasks: true, now });
    expect([read(tasks.cleaning), read(tasks.checkout)]).toEqual([cleaning, checkout]);
    expect(getCheckoutTasks(booking, { hasCleaningTasks: false, now }).cleaning).toBeUndefined();
  },
);

test('the guest can check out from the day before the departure', () => {
  const dayBefore = at('2026-07-13T00:00+02:00');
  const isOpen = (time: number) =>
    getCheckoutTasks(house, { hasCleaningTasks: true, now: time }).checkout?.isOpen;
  expect([isOpen(dayBefore), isOpen(dayBefore + 1)]).toEqual([false, true]);
});

test.each([
  ['2026-07-12T23:59', 'Whenever you’re ready'],
  ['2026-07-13T00:01', 'Tomorrow you can stay until 10:30'],
  ['2026-07-13T23:59', 'Tomorrow you can stay until 10:30'],
  ['2026-07-14T10:30', 'You can stay until 10:30'],
  ['2026-07-14T10:31', 'Have a safe journey home'],
])('a guest who leaves on 14 July at 10:30 reads this on %s: %s', (time, expected) => {
  const leaving = { ...house, accommodationShouldLeaveDateTime: at('2026-07-14T10:30+02:00') };
  expect(getLeaveText(id => english[id], leaving, at(`${time}+02:00`))).toBe(expected);
});
