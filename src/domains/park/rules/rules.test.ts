import { getQuantityText } from './extraQuantity';

const lastWord = (id: string) => id.split('.').at(-1) ?? '';

test.each([
  [2, 7, 1, '2 person_plural, 7 night_plural'],
  [2, 3, 4, '2 person_plural, 3 night_plural, 4 times'],
  [1, 1, 3, '3 times'],
  [1, 1, 0, '1 times'],
  [4, 1, 1, '4 person_plural'],
  [0, 4, 2, '4 night_plural, 2 times'],
  [0, 0, 0, '1 person'],
  [1, 0, 5, '1 person, 5 times'],
])(
  'an extra for %i people, %i nights and %i pieces is described as "%s"',
  (people, nights, pieces, expected) => {
    expect(getQuantityText({ people, nights, pieces }, lastWord)).toBe(expected);
  },
);
