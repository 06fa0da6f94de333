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

test.each<[string, ReservationRecord[], number, boolean, number, boolean]>([
  ['a pitch', [{}], 0, false, 0, false],
  ['a pitch with a time', [timed], 0, false, 50, true],
  ['a house with a time', [timed], 0, true, 33, false],
  ['a clean house with a time', [timed], 1, true, 67, true],
  ['two houses, one of them clean', [timed, timed], 1, true, 50, false],
])('%s', (_, bookings, cleaned, hasCleaning, percentage, isReady) => {
  expect(getDepartureProgress(bookings, cleaned, hasCleaning)).toMatchObject({
    percentage,
    isReady,
  });
});
