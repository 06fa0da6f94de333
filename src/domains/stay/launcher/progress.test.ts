import type { ReservationRecord } from '@/records/reservationRecord';
import { getDepartureProgress, sumUpTasks } from './progress';

const done = { needsCompanyRegistration: false, needsToPay: false };
const prepared = { iceName: 'Ben', checklist: { ...done, needsArrivalTime: false } };
const unprepared = { checklist: { ...done, needsArrivalTime: true } };

test('stays that were booked together share their tasks', () => {
  expect(sumUpTasks([unprepared, prepared])).toEqual({ blockingTasks: 2, percentageComplete: 75 });
  // The second is still on its way.
  expect(sumUpTasks([prepared, undefined])).toEqual({ blockingTasks: 0, percentageComplete: 50 });
});

const timed: ReservationRecord = { expectedDepartureDate: 1 };

test.each<[string, ReservationRecord[], number, boolean, number, string]>([
  ['a pitch', [{}], 0, false, 0, ''],
  ['a pitch with a time', [timed], 0, false, 50, 'isReady hasAllTimes'],
  ['a house with a time', [timed], 0, true, 33, 'hasAllTimes'],
  ['a clean house with a time', [timed], 1, true, 67, 'isReady hasAllTimes'],
  [
    'a clean house that was left',
    [{ ...timed, status: 'DEPARTED' }],
    1,
    true,
    100,
    'isReady hasAllTimes',
  ],
  ['two houses, one of them clean', [timed, timed], 1, true, 50, 'hasAllTimes'],
  ['two clean houses, one of them with a time', [timed, {}], 2, true, 50, ''],
])('%s', (_, bookings, cleaned, hasCleaning, expected, steps) => {
  const { percentage, ...rest } = getDepartureProgress(bookings, cleaned, hasCleaning);
  const done = Object.entries(rest).flatMap(([step, isDone]) => (isDone ? [step] : []));
  expect([percentage, done.join(' ')]).toEqual([expected, steps]);
});
