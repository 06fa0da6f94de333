import { getAgeCategoryText, getCompanionSlots, getOwnStay, isBooker } from './travelCompany';

const company = (totalGuests: number | null, ...numbers: (number | null)[]) => ({
  totalGuests,
  travelCompanions: numbers.map(sequenceNumber => ({ sequenceNumber })) as never,
});

test.each([
  ['no companion is known', company(3), [2, 3]],
  ['some companions are known', company(5, 2, 3), [2, 3, 4, 5]],
  ['there are more companions than guests', company(2, 2, 3, 4), [2]],
  ['a companion has no sequence number', company(4, 7, null), [7, null, 8]],
  ['the guest travels alone', company(1, 2), []],
  ['the booking has no details', company(null), []],
])(
  'when %s, the travel party has a place for each guest, without the lead guest',
  (_, reservation, expected) => {
    expect(getCompanionSlots(reservation).map(slot => slot.sequenceNumber)).toEqual(expected);
  },
);

test('the lead guest is the booker if both have the same relation number', () => {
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

test('returns a companion’s dates only when they differ from those of the booking', () => {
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
] as const)(
  'the age category %s from %s to %s is described as "%s"',
  (ageCategory, minAge, maxAge, expected) => {
    const lastWord = (id: string) => id.split('.').at(-1) ?? '';
    expect(getAgeCategoryText(lastWord, { ageCategory, minAge, maxAge })).toBe(expected);
  },
);
