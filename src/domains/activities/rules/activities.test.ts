import type { ActivityTime, ParkActivity } from '../data/activities';
import type { ActivityMeta } from '../data/activityMeta';
import { getCalendarTime } from './calendarTimes';
import { groupActivitiesByDate, hasEnded } from './programme';
import { emptySignup, getBill, getDeposit, getParticipants, judgeSignup } from './signUp';
import { isSignUpOpen } from './signUpState';

const on = (date?: string) => ({ time: date === undefined ? null : { date } }) as ParkActivity;
const seconds = (text: string) => Date.parse(text) / 1000;

test.each([
  ['keeps empty days between two activities', ['2026-12-30', '2027-01-02'], 4, '2026-12-30'],
  ['keeps empty days before the first activity', ['2027-01-01'], 3, '2027-01-01'],
  ['includes the fourteenth day', ['2027-01-12'], 14, '2027-01-12'],
  [
    'shows only today if there is nothing within fourteen days',
    ['2026-12-29', '2027-01-13'],
    1,
    undefined,
  ],
  ['leaves out activities without a date', [undefined, ''], 1, undefined],
])(
  'the programme contains all days from today to the last activity within 14 days: %s',
  (_, dates, count, next) => {
    const days = groupActivitiesByDate(dates.map(on), '2026-12-30');
    expect(days).toHaveLength(count);
    expect(days[0]?.date).toBe('2026-12-30');
    expect(days.find(({ activities }) => activities.length > 0)?.date).toBe(next);
  },
);

test('a day without activities contains the date of the next day with activities', () => {
  const days = groupActivitiesByDate(['2026-12-30', '2027-01-02'].map(on), '2026-12-30');
  expect(days.map(({ nextDate }) => nextDate)).toEqual([
    '2027-01-02',
    '2027-01-02',
    '2027-01-02',
    undefined,
  ]);
});

// All times are in the parks' time zone, even if the phone is in a different time zone.
test.each([
  ['FromTo', '10:00', '11:30', '2026-07-01T10:00+02:00', '2026-07-01T11:30+02:00'],
  ['FromTo', '22:00', '00:30', '2026-07-01T22:00+02:00', '2026-07-02T00:30+02:00'],
  ['From', '10:00', null, '2026-07-01T10:00+02:00', '2026-07-01T11:00+02:00'],
  ['at', '20:30', null, '2026-07-01T20:30+02:00', '2026-07-01T21:30+02:00'],
  ['To', null, '12:00', '2026-07-01T11:00+02:00', '2026-07-01T12:00+02:00'],
])(
  'an activity of the type "%s" from %s to %s becomes a calendar event from %s to %s',
  (displayHint, startTime, endTime, start, end) => {
    const time = { date: '2026-07-01', displayHint, startTime, endTime } as ActivityTime;
    expect(getCalendarTime(time)).toEqual({ start: seconds(start), end: seconds(end) });
  },
);

test.each([
  ['FromTo', '10:00', '11:30', false],
  ['FromTo', '10:00', '11:00', true],
  ['FromTo', '22:00', '00:30', false],
  ['To', null, '09:00', true],
  // An activity of the type "From" is never past, because its end is unknown.
  ['From', '08:00', null, false],
  ['OpenAllDay', null, null, false],
  ['OnRequest', null, null, false],
])(
  'at 11:00 an activity of type "%s" (start %s, end %s) is past: %s',
  (displayHint, startTime, endTime, isOver) => {
    const activity = {
      time: { date: '2026-07-01', displayHint, startTime, endTime },
    } as ParkActivity;
    expect(Boolean(hasEnded(activity, seconds('2026-07-01T11:00+02:00')))).toBe(isOver);
  },
);

test('an activity becomes an all-day calendar event when it is open all day, and none when it has no times', () => {
  const time = { date: '2026-07-01', startTime: null, endTime: null } as ActivityTime;
  expect(getCalendarTime({ ...time, displayHint: 'OpenAllDay' })).toEqual({ day: '2026-07-01' });
  for (const displayHint of ['OnRequest', 'FromTo', null]) {
    expect(getCalendarTime({ ...time, displayHint })).toBeUndefined();
  }
});

test.each([
  ['2026-07-01T10:00', '2026-07-01T07:59Z', true],
  ['2026-07-01T10:00', '2026-07-01T08:00Z', false],
  ['2026-07-01T10:00Z', '2026-07-01T09:00Z', true],
  [seconds('2026-07-01T10:00Z'), '2026-07-01T09:00Z', true],
  [null, '2026-07-01T09:00Z', false],
])('sign-up for an activity that begins at %s is open at %s: %s', (DateFrom, now, isOpen) => {
  expect(isSignUpOpen({ DateFrom } as ActivityMeta, seconds(now))).toBe(isOpen);
});

const types = [
  { id: 7, name: 'Child', price: '4.50' },
  { id: 8, name: 'Adult', price: 6 },
];

test('the bill counts an unknown type of participant as the first type, and leaves out participants without a name', () => {
  const persons = [
    { name: 'Cas', type: 0 },
    { name: '', type: 0 },
    { name: 'Anna', type: 8 },
    { name: 'Kim', type: 7 },
  ];
  expect(getBill(persons, types)).toEqual([
    { id: '7', label: 'Child', amount: 2, price: 9 },
    { id: '8', label: 'Adult', amount: 1, price: 6 },
  ]);
  expect(getParticipants(persons, types)).toEqual({
    0: { id: 7, lastName: 'Cas' },
    1: { id: 7, lastName: '' },
    2: { id: 8, lastName: 'Anna' },
    3: { id: 7, lastName: 'Kim' },
  });
  expect(getDeposit({ deposit: 10, depositType: 'PERSON' } as ActivityMeta, 3)).toBe(30);
  expect(getDeposit({ deposit: 10, depositType: 'RESERVATION' } as ActivityMeta, 3)).toBe(10);
});

test.each([
  [undefined, false],
  ['', true],
  ['12', true],
  ['12b', false],
])(
  'the sign-up is complete when the accommodation number is %s: %s',
  (accommodationNumber, isComplete) => {
    const values = {
      ...emptySignup,
      persons: [{ name: 'Cas', type: 0 }],
      name: 'Anna',
      phone: '06 12',
      email: 'anna@example.org',
      accommodationNumber,
    };
    expect(judgeSignup(values).isComplete).toBe(isComplete);
    // If an earlier field becomes invalid, the later fields are hidden again, although they are
    // still filled in.
    for (const changed of [{ persons: [{ name: '', type: 0 }] }, { name: '' }, { phone: 'none' }]) {
      expect(judgeSignup({ ...values, ...changed })).toMatchObject({ hasEmail: false });
    }
  },
);
