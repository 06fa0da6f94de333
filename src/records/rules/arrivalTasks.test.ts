import type { ReservationRecord } from '../reservationRecord';
import { countTasks, getArrivalTasks, hasBlockingTask } from './arrivalTasks';

/** Converts a local time at the parks to unix seconds. "+02:00" is their summer time. */
const at = (time: string) => new Date(`${time}+02:00`).getTime() / 1000;
const arrivalDate = at('2026-07-10T15:00');
const open = { needsCompanyRegistration: true, needsArrivalTime: true, needsToPay: true };
const done = { needsCompanyRegistration: false, needsArrivalTime: false, needsToPay: false };
const pitch = { checkIn: { manual: true } } as ReservationRecord['featuresEnabled'];
const ready: ReservationRecord = {
  iceName: 'Ben',
  arrivalDate,
  accommodationReadyDateTime: arrivalDate,
  checklist: done,
  featuresEnabled: pitch,
};

const tasksOf = (booking?: ReservationRecord, { pitchConfirmed = false, now = arrivalDate } = {}) =>
  getArrivalTasks(booking, { pitchConfirmed, now });

test.each<[string, string[], number, number, ReservationRecord | undefined]>([
  ['a missing booking', ['ice', 'travel-company', 'arrival-time', 'payment'], 1, 75, undefined],
  [
    'a booking with all tasks open',
    ['payment', 'travel-company', 'ice', 'arrival-time'],
    4,
    0,
    { checklist: open },
  ],
  [
    'a booking with an open payment and arrival time',
    ['payment', 'arrival-time', 'travel-company', 'ice'],
    2,
    50,
    { iceName: 'Ben', checklist: { ...done, needsToPay: true, needsArrivalTime: true } },
  ],
  [
    'an owner with all tasks open',
    ['travel-company', 'ice', 'arrival-time'],
    3,
    0,
    { isOwner: true, checklist: open },
  ],
  [
    'an owner without an emergency contact',
    ['ice', 'travel-company', 'arrival-time'],
    1,
    67,
    { isOwner: true },
  ],
])(
  'the tasks of %s are %j, of which %i are open and %i %% are completed',
  (_, order, blockingTasks, percentageComplete, booking) => {
    const tasks = tasksOf(booking);
    expect(tasks.map(({ id }) => id)).toEqual(order);
    expect(countTasks(tasks)).toMatchObject({ blockingTasks, percentageComplete });
  },
);

test.each<[string, { isComplete: boolean; disabled: boolean }, ReservationRecord, object]>([
  ['all tasks are done', { isComplete: false, disabled: false }, {}, {}],
  ['a task is open', { isComplete: false, disabled: true }, { iceName: null }, {}],
  [
    'the accommodation isn’t ready',
    { isComplete: false, disabled: true },
    { accommodationReadyDateTime: arrivalDate + 1 },
    {},
  ],
  [
    'the reception has checked the guest in',
    { isComplete: false, disabled: false },
    { status: 'ARRIVED' },
    {},
  ],
  [
    'the guest has confirmed the pitch but the check-in failed',
    { isComplete: false, disabled: false },
    { status: 'BOOKED' },
    { pitchConfirmed: true },
  ],
  [
    'the guest has checked in',
    { isComplete: true, disabled: true },
    { status: 'ARRIVED' },
    { pitchConfirmed: true },
  ],
  ['the guest has checked out', { isComplete: false, disabled: true }, { status: 'DEPARTED' }, {}],
])('when %s, the state of the check-in task is %j', (_, expected, change, situation) => {
  const tasks = tasksOf({ ...ready, ...change }, situation);
  expect(tasks.find(({ id }) => id === 'checkin-now')).toMatchObject(expected);
  // The check-in itself isn't a blocking task, so only the other four tasks count.
  expect(countTasks(tasks).blockingTasksTotal).toBe(4);
});

test('the arrival time can be changed until the day of the arrival ends', () => {
  const isClosed = (now: number, status?: 'DEPARTED') =>
    tasksOf({ ...ready, status }, { now }).find(({ id }) => id === 'arrival-time')?.disabled;
  expect(isClosed(at('2026-07-10T23:59:59'))).toBe(false);
  expect(isClosed(at('2026-07-11T00:00'))).toBe(true);
  expect(isClosed(at('2026-07-09T12:00'), 'DEPARTED')).toBe(true);
});

test('a missing arrival time doesn’t block the check-in after midnight', () => {
  const late = { ...ready, checklist: { ...done, needsArrivalTime: true } };
  const openAt = (time: string) => {
    const tasks = tasksOf(late, { now: at(time) });
    const { blockingTasks, pendingTasks } = countTasks(tasks);
    const checkin = tasks.find(({ id }) => id === 'checkin-now');
    return [blockingTasks, pendingTasks, checkin?.disabled];
  };
  expect(openAt('2026-07-10T23:59:59')).toEqual([1, 2, true]);
  expect(openAt('2026-07-11T00:05')).toEqual([0, 1, false]);
});

test.each<[string, ReservationRecord, boolean]>([
  ['before the arrival', { status: 'BOOKED' }, true],
  ['after the arrival', { status: 'ARRIVED' }, false],
  ['after an early check-out', { status: 'DEPARTED' }, false],
  ['for a shared booking', { status: 'BOOKED', type: 'META' }, false],
])(
  'a missing emergency contact blocks the digital key only before the arrival: %s',
  (_, change, expected) => {
    expect(hasBlockingTask({ ...ready, ...change, iceName: null }, arrivalDate)).toBe(expected);
  },
);
