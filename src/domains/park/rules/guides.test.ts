import type { ServerGuide } from '../data/guides';
import { dummyGuides } from './demoGuides';
import { EYE, getGuidesFrom, getRow, placeFace, reachOf, restOf, turnOf } from './guideRow';
import {
  checkIfGuideIsRead,
  getGuidesBasedOnBooking,
  getStayStatusToLog,
  nameThePark,
  orderGuides,
} from './guides';

const guide = (own: Partial<ServerGuide>): ServerGuide => ({
  ...(dummyGuides[0] as ServerGuide),
  unitTypes: ['BUNGALOW'],
  fromArrivalDay: null,
  fromDepartureDay: null,
  ...own,
});
const day = 86_400;
const now = 100 * day;
const stay = { unitTypeIndicator: 'BUNGALOW' as const, arrivalDate: now, departureDate: now + day };

test.each<[string, Partial<ServerGuide>, object, boolean]>([
  ['for another type of accommodation', { unitTypes: ['CAMPING'] }, {}, false],
  ['without a type of accommodation', { unitTypes: null }, {}, false],
  [
    'without a type when the type of the booking is unknown',
    { unitTypes: null },
    { unitTypeIndicator: null },
    true,
  ],
  [
    'without days when the booking has no dates',
    {},
    { arrivalDate: null, departureDate: null },
    true,
  ],
  [
    'with days when the booking has no dates',
    { fromArrivalDay: '1' },
    { arrivalDate: null },
    false,
  ],
  ['exactly when its day begins', { fromArrivalDay: '-10' }, { arrivalDate: now + 10 * day }, true],
  [
    'one second before its day begins',
    { fromArrivalDay: '-10' },
    { arrivalDate: now + 10 * day + 1 },
    false,
  ],
  ['from the arrival day on', { fromArrivalDay: '0' }, {}, true],
  [
    'by its arrival offset when it has both offsets',
    { fromArrivalDay: '1', fromDepartureDay: '-9' },
    {},
    false,
  ],
  ['after its departure offset', { fromDepartureDay: '-1' }, {}, true],
  ['before its departure offset', { fromDepartureDay: '0' }, {}, false],
  ['with an invalid offset', { fromArrivalDay: 'soon' }, {}, true],
])(
  'a guide is visible only on its days and for its type of accommodation: %s',
  (_, own, booking, shows) => {
    expect(getGuidesBasedOnBooking([guide(own)], { ...stay, ...booking }, now)).toHaveLength(
      Number(shows),
    );
  },
);

test('sorts guides by day, with the latest first and the read ones last', () => {
  const guides = [
    guide({ id: 'departure', fromDepartureDay: '-3' }),
    guide({ id: 'always' }),
    guide({ id: 'read', fromArrivalDay: '9' }),
    guide({ id: 'first-day', fromArrivalDay: '0', fromDepartureDay: '1' }),
    guide({ id: 'always-too' }),
    guide({ id: 'arrival', fromArrivalDay: '2' }),
  ];
  const ordered = orderGuides(guides, [{ id: 'read', bookingReference: '' }]);
  expect(ordered.map(({ id }) => id).join(' ')).toBe(
    'arrival first-day always always-too departure read',
  );
});

test('a guide that was read for one booking is unread for another one, unless it was read without a booking', () => {
  const isRead = (bookingReference: string) =>
    checkIfGuideIsRead({ id: 'a', bookingReference: '1' }, [{ id: 'a', bookingReference }]);
  expect([isRead('1'), isRead('2'), isRead('')]).toEqual([true, false, true]);
});

test('replaces all placeholders for the park’s name', () => {
  const text = 'Welkom op {ParkName}, {parkname} in {place}';
  const slides = (guide({}).slides ?? []).map(slide => ({ ...slide, text }));
  const named = nameThePark(guide({ superTitle: null, slides }), 'Bos $& Zee');
  expect(named.superTitle).toBe('');
  expect(named.slides?.[0]?.text).toBe('Welkom op Bos $& Zee, Bos $& Zee in {place}');
});

test.each([
  [undefined, 'unknown'],
  ['ARRIVED', 'during_stay'],
  ['DEPARTED', 'after_stay'],
  ['CANCELLED', 'before_stay'],
] as const)('a booking with the status %s is logged as "%s"', (status, word) => {
  expect(getStayStatusToLog(status)).toBe(word);
});

test('a guest who opens an unread guide can swipe only to unread guides, and otherwise to all guides', () => {
  const guides = ['a', 'b', 'c', 'd'].map(id => guide({ id, bookingReference: '1' }));
  const read = ['b', 'd'].map(id => ({ id, bookingReference: '1' }));
  const from = (id: string, reference?: string) =>
    getGuidesFrom(id, reference, guides, read)
      .map(each => each.id)
      .join('');
  expect([from('a', '1'), from('b'), from('c'), from('a', '2'), from('x')]).toEqual([
    'ac',
    'bcd',
    'c',
    '',
    '',
  ]);
});

test('a swipe can open the next guide, but not the previous one', () => {
  const slides = guide({}).slides?.[0];
  const count = (number: number) => guide({ slides: Array(number).fill(slides) });
  const row = getRow([count(2), count(0), count(1)]);
  expect(row.map(place => place.guide)).toEqual([0, 0, 1, 2]);
  const reach = row.map((_, start) => Object.values(reachOf(row, start)));
  expect(reach).toEqual([
    [0, 1],
    [0, 2],
    [2, 3],
    [3, 3],
  ]);
  expect([restOf(1.4, 0, reachOf(row, 1)), restOf(1.4, 1, reachOf(row, 1))]).toEqual([1, 2]);
  expect(restOf(1.6, 9, reachOf(row, 1))).toBe(2);
});

test('a guide turns like the side of a cube only when the guest swipes to another guide', () => {
  expect([0, 1, 1.25, 2, 5].map(at => turnOf(at, 0, 2))).toEqual([0, 0, -0.25, -1, -1]);
  expect([0, 1, 1.25, 2].map(at => turnOf(at, 2, 1))).toEqual([1, 1, 0.75, 0]);
});

test.each([0.05, 0.5, 0.95])(
  'two neighbouring guides share an edge while they rotate like a cube (progress: %s)',
  way => {
    // Returns the horizontal position of the edge that the guide shares with its neighbour.
    const edgeOf = (turn: number) => {
      const { angle, scale, x } = placeFace(turn);
      const [across, near] = [Math.cos(angle) * scale, Math.abs(Math.sin(angle)) * scale];
      // The shared edge is nearer to the viewer than the guide's centre, by half of the guide's
      // depth (`near`). The edge therefore looks larger by the factor `size`.
      const size = EYE / (EYE - near / 2);
      expect(scale * size).toBeCloseTo(1);
      return x - (Math.sign(turn) * across * size) / 2;
    };
    expect(edgeOf(way)).toBeCloseTo(way - 0.5);
    expect(edgeOf(way - 1)).toBeCloseTo(way - 0.5);
  },
);
