/*
 * Builds the drawing of one park from fixed coordinates in metres, with x to the east and y to the
 * north. The lanes serve two purposes: `drawLanes` turns them into houses here, and the exported
 * list has the form that `unitsOn` needs to number those same places. `drawOrlimont` joins the
 * ground plan with trees, the avenue and the labels.
 */
import { blob, box, house, label, type Point, type Shape, trees, way } from './draw.ts';
import { drawLanes, type Lane } from './lanes.ts';

/**
 * Position of the point [0, 0] in degrees. A change moves everything that is placed with this
 * origin.
 */
export const orlimontOrigin = { latitude: 52.05, longitude: 5.3 };

/** Rows of suites in the wood behind the manor house. */
export const orlimontLanes: Lane[] = [
  {
    first: 1,
    count: 14,
    start: [-62, 168],
    heading: 152,
    kind: 'BUNGALOW',
    spacing: 24,
    across: 30,
  },
  {
    first: 15,
    count: 14,
    start: [66, 196],
    heading: 28,
    kind: 'BUNGALOW',
    spacing: 24,
    across: -30,
  },
  {
    first: 61,
    count: 10,
    start: [120, -96],
    heading: -14,
    kind: 'BUNGALOW',
    spacing: 24,
    across: 30,
  },
];

/** Two rows of trees along the road to the manor house. */
const avenue: Shape[] = Array.from({ length: 30 }, (_, index) => {
  // Even indexes stand west of the road and odd ones east, in pairs 18 metres apart. Index 29
  // gives [11, -330 + 14 * 18], so the last pair stands at y = -78.
  const at: Point = [index % 2 ? 11 : -11, -330 + Math.floor(index / 2) * 18];
  return { kind: 'tree', geometry: 'Point', points: [at], size: 11 };
});

/**
 * Four columns and three rows, centred on the meadow at [176, 37]. Index 5 is in column 1 and row
 * 1, which gives [167, 37].
 */
const beds: Shape[] = Array.from({ length: 12 }, (_, index) =>
  box('garden', [150 + (index % 4) * 17, 24 + Math.floor(index / 4) * 13], 13, 8, 0),
);

/**
 * The order matters to `drawPlan`, which paints shapes one after another: the water must follow
 * the larger shore, and the pool its deck, or they would be hidden.
 */
const drawing: Shape[] = [
  blob('field', [-760, -420], 760, 520, 41),
  blob('field', [700, -560], 820, 460, 42),
  blob('wood', [0, 470], 1500, 760, 43),
  blob('wood', [-560, -40], 420, 520, 44),
  blob('wood', [620, 40], 460, 560, 45),
  blob('park', [0, 40], 640, 620, 46),
  box('lawn', [0, 118], 70, 84),
  box('lawn', [-42, -44], 44, 40),
  box('lawn', [42, -44], 44, 40),
  box('meadow', [176, 37], 78, 46),
  ...beds,
  blob('shore', [-210, -120], 176, 112, 47),
  blob('water', [-210, -120], 158, 94, 47),
  blob('water', [0, 118], 22, 22, 48),
  box('parking', [70, -120], 46, 26),
  way('road', [-1700, -480], [-700, -390], [0, -360], [800, -400], [1700, -300]),
  way('lane', [0, -360], [0, -180], [0, -84]),
  way('lane', [0, -84], [-20, -50], [-66, -20], [-60, 40], [-56, 120], [-58, 164]),
  way('lane', [0, -84], [20, -50], [66, -20], [66, 40], [60, 120], [62, 186]),
  way('lane', [4, -100], [60, -100], [108, -86]),
  way(
    'path',
    [-66, -20],
    [-130, -48],
    [-200, -52],
    [-300, -90],
    [-296, -160],
    [-210, -184],
    [-120, -160],
    [-60, -110],
    [0, -100],
  ),
  way('path', [66, 20], [120, 4], [214, 4], [226, 70], [140, 76], [66, 50]),
  way('path', [0, 170], [0, 330], [-180, 480], [-420, 420], [-560, 160]),
  ...drawLanes(orlimontLanes),
  ...house([0, 0], 26, 14),
  ...house([0, 34], 66, 18),
  ...house([-25, 52], 12, 20),
  ...house([25, 52], 12, 20),
  ...house([-122, 24], 34, 18, 8),
  box('deck', [-126, 52], 42, 24, 8),
  box('pool', [-126, 52], 28, 12, 8),
  box('court', [126, 154], 34, 17, 12),
  ...house([196, 76], 18, 8),
  ...house([137, 111], 9, 7, 20),
];

export function drawOrlimont(): Shape[] {
  // `trees` receives only the ground plan, so neither the avenue nor the labels are part of its
  // input.
  return [
    ...drawing,
    ...trees(drawing, 'wood', 33, 51),
    ...trees(drawing, 'park', 46, 52),
    ...avenue,
    label('Beukenlaan', [0, -250]),
    label('Zwanenvijver', [-212, -122], 'water-label'),
    label('Hoogwoud', [0, 520]),
  ];
}
