import { getAgeCategoryText, getCompanionSlots, getOwnStay, isBooker } from './travelCompany';

const company = (totalGuests: number | null, ...numbers: (number | null)[]) => ({
  totalGuests,
  travelCompanions: numbers.map(sequenceNumber => ({ sequenceNumber })) as never,
});

test.each([
  ['nobody is known', company(3), [2, 3]],
  ['some are known', company(5, 2, 3), [2, 3, 4, 5]],
  ['more are known than come', company(2, 2, 3, 4), [2]],
  ['one has no number', company(4, 7, null), [7, null, 8]],
  ['the guest travels alone', company(1, 2), []],
  ['nothing is known', company(null), []],
])('the places of a company of which %s', (_, reservation, expected) => {
  expect(getCompanionSlots(reservation).map(slot => slot.sequenceNumber)).toEqual(expected);
});

test('the lead guest booked unless the contract is somebody else’s', () => {
  const numbers = (mainTenant?: string, contractRelation?: string) =>
    isBooker({
      mainTenant: { relationNumber: mainTenant },
      contractRelation: { relationNumber: contractRelation },
    } as never);
  expect([numbers('1', '1'), numbers(), numbers('1', '2'), numbers('1')]).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('only a companion with other dates has a stay of its own', () => {
  const booking = { arrivalDate: 100, departureDate: 500 };
  expect(getOwnStay({ arrivalDate: '100', departureDate: '500' }, booking)).toBeUndefined();
  expect(getOwnStay({ arrivalDate: 200, departureDate: null }, booking)).toBeUndefined();
  expect(getOwnStay({ arrivalDate: '200', departureDate: 500 }, booking)).toEqual({
    arrival: 200,
    departure: 500,
  });
});

test.each([
  ['ADULT', 18, null, 'adult 18+'],
  ['CHILD', 3, 12, 'child 3 to 12 plural'],
  ['BABY', 0, 1, 'baby 0 to 1 singular'],
  ['PET', 0, 20, '0 to 20 plural'],
  ['ADULT', null, null, ''],
] as const)('the ages of %s from %s to %s', (ageCategory, minAge, maxAge, expected) => {
  const lastWord = (id: string) => id.split('.').at(-1) ?? '';
  expect(getAgeCategoryText(lastWord, { ageCategory, minAge, maxAge })).toBe(expected);
});
