import { getAccommodationCodeText } from './accommodationText';

const lastWord = (id: string) => id.split('.').at(-1) ?? '';
const now = 1000;
const house = { accommodationCode: '4B', unitCode: '214', arrivalDate: now + 1 };
const pitch = { ...house, unitTypeIndicator: 'CAMPING' as const };
const unitType = { code: '4B', name: 'Forest house' } as never;

test.each([
  [
    'an accommodation that can still change',
    house,
    'houseNumber 214 (unitCodeIsNotConfirmed)',
    true,
  ],
  [
    'a particular accommodation that the guest has booked',
    { ...house, unitCodeIsPreference: true },
    'houseNumber 214',
    true,
  ],
  ['an accommodation after the arrival', { ...house, arrivalDate: now }, 'houseNumber 214', true],
  ['a cancelled booking', { ...house, status: 'CANCELLED' as const }, 'houseNumber 214', true],
  [
    'a booking without a number',
    { ...house, unitCode: null },
    'houseNumber unknownAccoNr (unitCodeIsNotConfirmed)',
    false,
  ],
  ['a type of pitch', pitch, '', false],
  ['a particular pitch', { ...pitch, unitCodeIsPreference: true }, 'campingNumber 214', true],
])('returns the accommodation number of %s', (_, reservation, number, hasNumber) => {
  expect(getAccommodationCodeText(lastWord, now, reservation, unitType, true)).toMatchObject({
    number,
    hasNumber,
  });
});

test('an accommodation that was booked with others is called “multiple accommodations”, except on its own screen', () => {
  const combined = { ...house, combiReference: 'C1' };
  const typeOf = (isDetailPage: boolean) =>
    getAccommodationCodeText(lastWord, now, combined, unitType, isDetailPage).type;
  expect([typeOf(false), typeOf(true)]).toEqual(['multipleAccommodations', 'Forest house 4B']);
});
