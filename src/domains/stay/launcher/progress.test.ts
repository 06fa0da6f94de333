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

test.each<[string, ReservationRecord[], number, boolean, number, string]>([
  ['a pitch', [{}], 0, false, 0, ''],
  ['a pitch with a departure time', [timed], 0, false, 50, 'isReady hasAllTimes'],
  ['an accommodation with a departure time', [timed], 0, true, 33, 'hasAllTimes'],
  ['a clean accommodation with a departure time', [timed], 1, true, 67, 'isReady hasAllTimes'],
  [
    'a clean accommodation after the check-out',
    [{ ...timed, status: 'DEPARTED' }],
    1,
    true,
    100,
    'isReady hasAllTimes',
  ],
  ['two accommodations when one is clean', [timed, timed], 1, true, 50, 'hasAllTimes'],
  ['two clean accommodations when one has a departure time', [timed, {}], 2, true, 50, ''],
])(
  'calculates the departure progress of %s',
  (_, bookings, cleaned, hasCleaning, expected, steps) => {
    const { percentage, ...rest } = getDepartureProgress(bookings, cleaned, hasCleaning);
    const done = Object.entries(rest).flatMap(([step, isDone]) => (isDone ? [step] : []));
    expect([percentage, done.join(' ')]).toEqual([expected, steps]);
  },
);
