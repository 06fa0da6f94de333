import { matchName } from './matchName';

test.each([
  ['Anna de Vries', 'anna DE vries', true, 0],
  ['Anna de Vries', 'Anna de Vreis', true, 2],
  ['Anna de Vries', 'Ann Vries', false, 4],
  ['Bob', 'Rob', false, 1],
  ['Maria Magdalena van der Waals-Petersen', 'Maria Magdalena van der Waals', false, 9],
])(
  'returns whether "%s" and "%s" are the same name: %s',
  (reference, candidate, matches, difference) => {
    expect(matchName(reference, candidate)).toEqual({ matches, difference });
  },
);
