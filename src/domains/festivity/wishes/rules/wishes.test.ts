import { isTreeOpen } from './isTreeOpen';
import { newsOf, stateOf } from './news';
import { requestOf } from './request';

const seconds = (date: string) => Date.parse(date) / 1000;
const booking = {
  bookingReference: '41250001',
  parkCode: 'PKA',
  unitCode: '12',
  combiReference: 'C1',
  arrivalDate: seconds('2026-12-22T00:00+01:00'),
  departureDate: seconds('2026-12-26T00:00+01:00'),
  featuresEnabled: { wishingTree: true } as never,
};
const open = { booking, isChristmas: true, hasOwnApp: false, isLoggedIn: true };

test.each<[string, Partial<typeof open>, boolean]>([
  ['guests with a booking', {}, true],
  ['no guest before Christmas', { isChristmas: false }, false],
  ['no guest of a park with another app', { hasOwnApp: true }, false],
  ['no guest who is signed out', { isLoggedIn: false }, false],
  ['no guest without a booking of their own', { booking: undefined }, false],
  [
    'no guest without a departure date',
    { booking: { ...booking, departureDate: null as never } },
    false,
  ],
  [
    'nobody whose stay leaves it out',
    { booking: { ...booking, featuresEnabled: null as never } },
    false,
  ],
])('the wishing tree is available for %s', (_, situation, isOpen) => {
  expect(isTreeOpen({ ...open, ...situation })).toBe(isOpen);
});

const form = { wish: 'Snow', forWho: ['Anna de Vries', 'Cas de Vries'], me: 'Anna de Vries' };
const now = seconds('2026-12-23T12:00Z');
const born = (year: number) => ({ birthdate: seconds(`${year}-12-31`) });

test('the request for a wish contains the details of the guests and their stay', () => {
  expect(requestOf(booking, form, now)).toEqual({
    message: 'Snow',
    parkReservation: 'PKA',
    bookingReference: '41250001',
    arrivalDate: '22-12-2026',
    departureDate: '26-12-2026',
    accommodationNumber: '12',
    forWho: 'Anna de Vries, Cas de Vries',
    mainTenant: 'Anna de Vries',
    travelCompany: '',
    isCombiBooking: true,
    lateWish: false,
  });
  expect(requestOf({}, form, now)).toMatchObject({
    parkReservation: '-',
    arrivalDate: '-',
    departureDate: '-',
    accommodationNumber: '-',
    isCombiBooking: false,
    lateWish: false,
  });
});

test.each([
  ['1 grownup', [1986]],
  ['2 grownups, 1 child', [1986, 1988, 2017]],
  ['1 grownup, 2 children', [1986, 2009, 2017]],
  // The second guest turns eighteen later this year, and counts as a grownup.
  ['2 grownups', [1986, 2008]],
  ['2 children', [2012, 2017]],
])('describes the travel party as "%s"', (expected, [lead, ...others]) => {
  const travelCompanions = others.map(born) as never;
  const mainTenant = born(Number(lead)) as never;
  const { travelCompany } = requestOf({ ...booking, mainTenant, travelCompanions }, form, now);
  expect(travelCompany).toBe(expected);
});

test('a wish that is sent on the last day of the stay is marked as late', () => {
  const at = (time: string) => requestOf(booking, form, seconds(time)).lateWish;
  expect(at('2026-12-26T00:00+01:00')).toBe(false);
  expect(at('2026-12-26T12:00Z')).toBe(true);
});

const wish = {
  slug: '41250001',
  message: { body: 'Snow' },
  last_staff_message: null as { body: string } | null,
  status: 0,
  author: null,
  tag_list: [] as string[],
};
const answered = { ...wish, status: 4, last_staff_message: { body: 'Sorry' } };
const granted = { ...answered, tag_list: ['granted'] };
const quiet = { isGranted: false, isLeftOpen: false, hasAnswer: false };

test.each([
  ['nothing for the first response', undefined, answered, {}],
  ['nothing for a new wish', null, wish, {}],
  ['nothing for a deleted wish', answered, null, {}],
  ['a granted wish, even in the first response', undefined, granted, { isGranted: true }],
  ['a granted wish only once', granted, granted, {}],
  ['a reply', wish, answered, { hasAnswer: true }],
  [
    'another answer',
    answered,
    { ...answered, last_staff_message: { body: 'Or yes' } },
    { hasAnswer: true },
  ],
  ['a wish that was closed without a reply', wish, { ...wish, status: 4 }, { isLeftOpen: true }],
  ['nothing for a wish that was closed before', { ...wish, status: 4 }, { ...wish, status: 4 }, {}],
])(
  'reports what has changed about a wish since the last response: %s',
  (_, before, after, news) => {
    expect(newsOf(before, after)).toEqual({ ...quiet, ...news });
  },
);

test.each([
  ['none', null],
  ['pending', wish],
  ['pending', { ...wish, last_staff_message: { body: 'We’ll see' } }],
  ['answered', { ...wish, status: 4 }],
  ['answered', { ...answered, status: 2 }],
  ['none', { ...wish, status: 2 }],
])('a wish has the state "%s" when the service returns %j', (state, record) => {
  expect(stateOf(record)).toBe(state);
});
