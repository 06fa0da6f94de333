import type { ReservationRecord } from '@/records/reservationRecord';
import { getDepartureProgress, sumUpTasks } from './progress';

const done = { needsCompanyRegistration: false, needsToPay: false };
const prepared = { iceName: 'Ben', checklist: { ...done, needsArrivalTime: false } };
const unprepared = { checklist: { ...done, needsArrivalTime: true } };

test('adds up the tasks of bookings that were made together', () => {
  expect(sumUpTasks([unprepared, prepared])).toEqual({ blockingTasks: 2, percentageComplete: 75 });
  // The second booking isn't loaded yet, so its progress counts as 0 %.
  expect(sumUpTasks([prepared, undefined])).toEqual({ blockingTasks: 0, percentageComplete: 50 });
});

const timed: ReservationRecord = { expectedDepartureDate: 1 };

test.each<[string, number, ReservationRecord[], number, boolean, string]>([
  ['a pitch', 0, [{}], 0, false, ''],
  ['a pitch with a departure time', 50, [timed], 0, false, 'isReady hasAllTimes'],
  ['an accommodation with a departure time', 33, [timed], 0, true, 'hasAllTimes'],
  ['a clean accommodation with a departure time', 67, [timed], 1, true, 'isReady hasAllTimes'],
  [
    'a clean accommodation after the check-out',
    100,
    [{ ...timed, status: 'DEPARTED' }],
    1,
    true,
    'isReady hasAllTimes',
  ],
  ['two accommodations when one is clean', 50, [timed, timed], 1, true, 'hasAllTimes'],
  ['two clean accommodations when one has a departure time', 50, [timed, {}], 2, true, ''],
])('the departure of %s is done to %i %%', (_, expected, bookings, cleaned, hasCleaning, steps) => {
  const { percentage, ...rest } = getDepartureProgress(bookings, cleaned, hasCleaning);
  const done = Object.entries(rest).flatMap(([step, isDone]) => (isDone ? [step] : []));
  expect([percentage, done.join(' ')]).toEqual([expected, steps]);
});
