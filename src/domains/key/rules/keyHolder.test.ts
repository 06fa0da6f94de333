import { getKeyHolders } from './keyHolder';

const day = 86_400;
/** 10:00 and 16:00 at the parks. */
const morning = Date.UTC(2026, 5, 10, 8) / 1000;
const afternoon = morning + 6 * 3600;
const midnight = morning - 10 * 3600;

const booking = (name: string, from: number, to: number) => ({
  name,
  type: name.startsWith('shared') ? 'META' : undefined,
  status: name.endsWith('departed') ? 'DEPARTED' : 'BOOKED',
  arrivalDate: midnight + from * day,
  departureDate: midnight + to * day,
});

test.each([
  ['none', [], morning, ''],
  ['a shared house beside an own one', ['shared 0 3', 'own 0 3'], morning, 'own shared'],
  ['beside an own one without a lock', ['open 0 3', 'shared 0 3'], morning, 'shared'],
  ['beside an own one that is not ready', ['waiting 0 3', 'shared -3 1'], morning, 'shared'],
  ['a shared house of next week', ['own 0 3', 'shared 7 9'], morning, 'own'],
  ['only houses of next week', ['open 7 9', 'shared 8 9'], morning, 'shared'],
  ['of next week, one with a lock', ['shared 7 9', 'waiting 8 9'], morning, 'waiting shared'],
  ['a move, in the morning', ['own-left -3 0', 'own-next 0 3'], morning, 'own-left own-next'],
  ['a move, in the afternoon', ['own-left -3 0', 'own-next 0 3'], afternoon, 'own-next'],
  ['a late departure', ['own -3 0', 'shared 7 9'], afternoon, 'own'],
  ['an early check-out', ['own-departed -3 0', 'shared 0 3'], morning, 'shared'],
])('whose key opens a door now: %s', (_, bookings, now, expected) => {
  const active = bookings.map(text => {
    const [name = '', from, to] = text.split(' ');
    return booking(name, Number(from), Number(to));
  });
  const has = (kind: string) => active.some(({ name }) => name.startsWith(kind));
  const own = { hasLock: has('own') || has('waiting'), opens: has('own') };
  const names = getKeyHolders(active, own, now).map(({ name }) => name);
  expect(names.join(' ')).toBe(expected);
});
