import { getAccommodationCodeText } from './accommodationText';

const lastWord = (id: string) => id.split('.').at(-1) ?? '';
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
