import { getAccommodationCodeText } from './accommodationText';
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
])('an extra for %i people, %i nights, %i pieces', (people, nights, pieces, expected) => {
  expect(getQuantityText({ people, nights, pieces }, lastWord)).toBe(expected);
});

const now = 1000;
const house = { accommodationCode: '4B', unitCode: '214', arrivalDate: now + 1 };
const pitch = { ...house, unitTypeIndicator: 'CAMPING' as const };
const unitType = { code: '4B', name: 'Forest house' } as never;

test.each([
  ['that may still change', house, 'houseNumber 214 (unitCodeIsNotConfirmed)', true],
  ['that the guest booked', { ...house, unitCodeIsPreference: true }, 'houseNumber 214', true],
  ['of a guest who is there', { ...house, arrivalDate: now }, 'houseNumber 214', true],
  ['of a cancelled stay', { ...house, status: 'CANCELLED' as const }, 'houseNumber 214', true],
  [
    'without a number yet',
    { ...house, unitCode: null },
    'houseNumber unknownAccoNr (unitCodeIsNotConfirmed)',
    false,
  ],
  ['of any pitch', pitch, '', false],
  ['of one pitch', { ...pitch, unitCodeIsPreference: true }, 'campingNumber 214', true],
])('the number %s', (_, reservation, number, hasNumber) => {
  expect(getAccommodationCodeText(lastWord, now, reservation, unitType, true)).toMatchObject({
    number,
    hasNumber,
  });
});

test('of a combination the overview says no more than that, its own page all', () => {
  const combined = { ...house, combiReference: 'C1' };
  const typeOf = (isDetailPage: boolean) =>
    getAccommodationCodeText(lastWord, now, combined, unitType, isDetailPage).type;
  expect([typeOf(false), typeOf(true)]).toEqual(['multipleAccommodations', 'Forest house 4B']);
});
