import { type DayPart, getSlots } from './slots';

const at = (text: string) => Date.parse(text) / 1000;
const day = '2026-07-01';
const free = (...times: string[]) => times.map(time => ({ timeslot: at(time) }));
const open = (available: { timeslot: number }[], now: string, step = 60) =>
  getSlots({ day, step, available, now: at(now) }).flatMap(({ time, timeslot }) =>
    timeslot ? [time] : [],
  );

test.each<[DayPart | undefined, number, string, string, number]>([
  // Without a part, the slots cover the whole day.
  [undefined, 60, '08:00', '22:00', 15],
  ['morning', 15, '08:00', '12:45', 20],
  ['afternoon', 15, '11:00', '17:45', 28],
  ['evening', 15, '16:00', '22:45', 28],
])(
  'divides the part of the day "%s" into slots of %i minutes, from %s to %s',
  (part, step, first, last, count) => {
    const slots = getSlots({ day, step, part, available: [], now: 0 });
    expect([slots[0]?.time, slots.at(-1)?.time, slots.length]).toEqual([first, last, count]);
  },
);

test('a slot is free only if the response contains its time on the selected day, in the parks’ time zone', () => {
  const available = free(
    '2026-07-01T10:00+02:00',
    '2026-07-02T11:00+02:00',
    '2026-07-01T14:10+02:00',
    '2026-07-01T07:00+02:00',
  );
  expect(open(available, '2026-07-01T06:00+02:00')).toEqual(['10:00']);
});

test.each([
  ['2026-07-01T15:00:00+02:00', 60, true],
  ['2026-07-01T15:00:01+02:00', 60, false],
  ['2026-07-01T14:15:00+02:00', 15, true],
  ['2026-07-01T14:15:01+02:00', 15, false],
])('at %s, the guest can still reserve a slot of %i minutes at 14:00: %s', (now, step, isFree) => {
  expect(open(free('2026-07-01T14:00+02:00'), now, step)).toEqual(isFree ? ['14:00'] : []);
});
