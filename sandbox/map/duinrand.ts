/*
 * Draws a coastal park as flat shapes, in metres east and north of its origin. The constant lists
 * are built once, on import; `drawDuinrand` joins them with the lanes, plants trees around the
 * result and adds the labels last. The numbers of the rows follow on: 1 + 14 = 15 and 15 + 14 =
 * 29.
 */
import { area, blob, box, house, label, type Shape, trees, way } from './draw.ts';
import { drawLanes, type Lane } from './lanes.ts';

export const duinrandOrigin = { latitude: 54, longitude: 11 };

export const duinrandLanes: Lane[] = [
  { first: 1, count: 14, start: [-330, 20], heading: 8, kind: 'BUNGALOW', spacing: 21 },
  { first: 15, count: 14, start: [60, 42], heading: 4, kind: 'BUNGALOW', spacing: 21 },
  { first: 29, count: 12, start: [110, -60], heading: -8, kind: 'BUNGALOW', spacing: 21 },
];

/**
 * The water overlaps the sand on purpose of the coordinates: sand reaches 420 m north, water
 * starts at 250 to 278 m. The last number of a blob is the seed of its outline.
 */
const ground: Shape[] = [
  blob('field', [-300, -420], 1500, 420, 71),
  blob('field', [900, -380], 900, 420, 72),
  blob('wood', [-420, -190], 620, 220, 73),
  blob('wood', [520, -210], 620, 240, 74),
  blob('park', [40, 20], 960, 330, 75),
  area(
    'sand',
    [-2200, 170],
    [-600, 178],
    [0, 190],
    [600, 176],
    [2200, 190],
    [2200, 420],
    [-2200, 420],
  ),
  area(
    'water',
    [-2200, 250],
    [-700, 262],
    [0, 278],
    [700, 258],
    [2200, 270],
    [2200, 2600],
    [-2200, 2600],
  ),
  blob('meadow', [-250, 138], 560, 78, 76),
  blob('meadow', [330, 142], 520, 72, 77),
  blob('sand', [-52, 44], 46, 34, 78),
  box('parking', [30, -46], 52, 28, 4),
];

/**
 * A curve passes exactly through its given points, so ways meet where they share one, such as [2,
 * -60]. Move such a point in all of them.
 */
const ways: Shape[] = [
  way('road', [-2000, -300], [-600, -250], [0, -230], [700, -262], [2000, -220]),
  way('lane', [0, -230], [6, -140], [2, -60], [0, -20]),
  way('lane', [2, -60], [-80, -40], [-200, 10], [-345, 30]),
  way('lane', [2, -60], [60, -50], [96, -48]),
  way('lane', [2, -20], [36, 20], [48, 52]),
  way('path', [-10, 12], [-24, 70], [14, 128], [40, 190], [44, 238]),
  way('path', [14, 128], [60, 134], [98, 128]),
  way('path', [-420, 196], [-100, 208], [300, 204], [640, 198]),
];

const buildings: Shape[] = [
  ...house([0, 0], 20, 12, 4),
  ...house([98, 134], 22, 12, 10),
  box('deck', [98, 148], 26, 12, 10),
  ...house([60, -120], 10, 7, 0),
];

export function drawDuinrand(): Shape[] {
  // `trees` needs this complete list, because it keeps trees off the roads and roofs in it.
  const drawn = [...ground, ...ways, ...drawLanes(duinrandLanes), ...buildings];
  return [
    ...drawn,
    ...trees(drawn, 'wood', 33, 81),
    ...trees(drawn, 'park', 74, 82),
    label('Ostsee', [-260, 360], 'water-label'),
    label('Strand', [300, 226]),
    label('Strandallee', [-300, -262]),
  ];
}
