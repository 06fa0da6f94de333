/*
 * Draws the park with the most varied ground here, from shapes in metres around its origin.
 * Ground, ways, buildings and names are constants; `drawHeidehof` joins the first three with the
 * lanes, and the trees are then placed around that list. Fixed seeds make the result the same
 * after each start.
 */
import { area, blob, box, house, label, type Shape, trees, way } from './draw.ts';
import { drawLanes, type Lane } from './lanes.ts';

/**
 * The position that the tests expect for accommodation 12 depends on this origin too. It lies
 * 0.0005 × 111,320 = 55.7 m to the north and, because a degree of longitude is shorter here, 0.001
 * × 111,320 × cos(52.1°) = 68.4 m to the east.
 */
export const heidehofOrigin = { latitude: 52.1, longitude: 5.6 };

/**
 * The numbers from 11 occur in a bungalow row and in a camping row, so a number identifies a place
 * only together with its `kind`.
 */
export const heidehofLanes: Lane[] = [
  { first: 1, count: 10, start: [118, -52], heading: -9, kind: 'BUNGALOW' },
  // Don't move this row, because tests expect accommodation 12 at latitude 52.1005 and longitude
  // 5.601.
  { first: 11, count: 10, start: [47.9, 33.4], heading: 0, kind: 'BUNGALOW' },
  { first: 31, count: 10, start: [-96, -62], heading: 186, kind: 'BUNGALOW' },
  { first: 41, count: 12, start: [214, 118], heading: 22, kind: 'BUNGALOW' },
  { first: 61, count: 20, start: [62, 206], heading: 33, kind: 'BUNGALOW' },
  { first: 91, count: 10, start: [96, -158], heading: -4, kind: 'BUNGALOW' },
  { first: 11, count: 10, start: [-215, 352], heading: 4, kind: 'CAMPING', spacing: 17 },
  { first: 21, count: 10, start: [-222, 404], heading: 4, kind: 'CAMPING', spacing: 17 },
];

/**
 * Park trees can stand on the meadow and the shore, because `trees` doesn't treat these kinds as
 * taken, but not on water, sand, parking or deck.
 */
const ground: Shape[] = [
  blob('field', [-900, -620], 900, 560, 21),
  blob('field', [420, -640], 980, 520, 22),
  blob('heath', [-250, 900], 1500, 720, 3),
  blob('heath', [850, 760], 900, 560, 4),
  blob('wood', [760, 120], 760, 780, 5),
  blob('wood', [-820, 60], 560, 900, 6),
  blob('wood', [180, 560], 620, 260, 7),
  blob('wood', [-80, -420], 1500, 190, 8),
  blob('wood', [1250, 980], 520, 420, 9),
  blob('park', [70, 90], 880, 800, 10),
  blob('meadow', [-140, 392], 270, 165, 11),
  blob('shore', [-305, 168], 262, 186, 12),
  blob('water', [-305, 168], 240, 164, 12),
  blob('water', [520, 560], 120, 70, 14),
  blob('sand', [-4, 226], 62, 40, 15),
  box('parking', [-52, -34], 44, 30, 8),
  box('parking', [-170, 72], 34, 18, 20),
  blob('deck', [140, 108], 74, 46, 16),
];

/**
 * `way` adds a point about every 6 m, and `trees` keeps its distance from those points, so the
 * whole length of a way stays free. Ways join at shared points, such as [2, -70] for three lanes.
 */
const ways: Shape[] = [
  way(
    'road',
    [-1900, -380],
    [-900, -300],
    [-300, -262],
    [-20, -250],
    [500, -270],
    [1300, -220],
    [2100, -330],
  ),
  way('road', [1300, -220], [1420, 300], [1180, 880], [1250, 1500]),
  way('lane', [-20, -250], [-6, -150], [2, -70], [-4, -22]),
  way('lane', [2, -70], [28, -20], [24, 40], [26, 110], [36, 170], [52, 206]),
  way('lane', [24, 44], [34, 44]),
  way('lane', [10, -50], [60, -44], [106, -40]),
  way('lane', [-6, -150], [40, -146], [84, -146]),
  way('lane', [2, -70], [-40, -66], [-84, -74]),
  way('lane', [26, 84], [90, 72], [150, 74], [204, 126]),
  way('lane', [24, 60], [-50, 82], [-110, 96], [-160, 100], [-178, 92]),
  way('lane', [36, 170], [42, 240], [0, 292], [-52, 324], [-60, 366], [-40, 412]),
  way(
    'path',
    [-120, 98],
    [-168, 190],
    [-232, 268],
    [-330, 272],
    [-430, 220],
    [-452, 140],
    [-390, 66],
    [-290, 58],
    [-200, 70],
    [-178, 92],
  ),
  way('path', [462, 230], [560, 340], [640, 470], [780, 640], [900, 780], [1026, 890]),
  way(
    'path',
    [-232, 268],
    [-330, 420],
    [-420, 640],
    [-300, 900],
    [100, 980],
    [520, 860],
    [780, 640],
  ),
  way('path', [380, 440], [460, 500], [640, 470]),
  way('path', [26, 110], [0, 180], [-4, 206]),
];

/**
 * The first pool is L-shaped: 34 by 16 m, with a part of 16 by 6 m on the north side.
 */
const buildings: Shape[] = [
  ...house([0, 0], 22, 14, 8),
  ...house([-137, 111], 26, 15, -14),
  ...house([-137, 126], 12, 8, -14),
  box('deck', [-162, 112], 16, 20, -14),
  area('pool', [112, 100], [146, 100], [146, 116], [128, 116], [128, 122], [112, 122]),
  blob('pool', [160, 112], 16, 12, 17),
  ...house([124, 132], 22, 8, 0),
  ...house([68, -111], 8, 6, 0),
  ...house([-140, 448], 18, 8, 4),
  box('deck', [-206, 168], 34, 3.2, 4),
  box('court', [92, 150], 30, 16, 12),
];

const names = [
  label('Heidemeer', [-312, 172], 'water-label'),
  label('Heideweg', [-420, -272]),
  label('Veldroder Heide', [-250, 900]),
  label('Uilenbos', [760, 150]),
];

export function drawHeidehof(): Shape[] {
  // The names are left out here, since they only have to be added after the trees.
  const drawn = [...ground, ...ways, ...drawLanes(heidehofLanes), ...buildings];
  return [
    ...drawn,
    ...trees(drawn, 'wood', 33, 31),
    ...trees(drawn, 'park', 46, 32),
    ...trees(drawn, 'heath', 130, 33),
    ...names,
  ];
}
