/*
 * Draws a park of straight rows between canals, in metres around its origin. The canals and most
 * buildings aren't turned, so they run parallel to the rows. `drawHofMunster` joins ground, ways,
 * lanes and buildings, and then plants trees in the park only, as there is no wood.
 */
import { area, blob, box, house, label, type Shape, trees, way } from './draw.ts';
import { drawLanes, type Lane } from './lanes.ts';

export const hofMunsterOrigin = { latitude: 52.7, longitude: 4.7 };

/** Rows of accommodations, with canals between them. */
export const hofMunsterLanes: Lane[] = [
  { first: 1, count: 12, start: [-270, 62], heading: 0, kind: 'BUNGALOW', spacing: 22, across: 34 },
  { first: 13, count: 12, start: [70, 62], heading: 0, kind: 'BUNGALOW', spacing: 22, across: 34 },
  {
    first: 25,
    count: 12,
    start: [-270, 192],
    heading: 0,
    kind: 'BUNGALOW',
    spacing: 22,
    across: 34,
  },
  { first: 37, count: 12, start: [70, 192], heading: 0, kind: 'BUNGALOW', spacing: 22, across: 34 },
];

/** Returns a canal between two rows of accommodations, with a jetty for each accommodation. */
const canal = (y: number): Shape[] => [
  box('water', [62, y], 740, 24),
  ...Array.from({ length: 28 }, (_, index) =>
    box('deck', [-262 + index * 22 + (index > 11 ? 74 : 0), y + (index % 2 ? 9 : -9)], 4, 9),
  ).filter(({ points: [at] }) => (at?.[0] ?? 0) < 345),
];

/**
 * In a canal, the twelfth jetty is at x = -262 + 11 × 22 = -20 and the next at -262 + 12 × 22 + 74
 * = 76. The lane at x = 22 passes through this gap, so move them together.
 */
const ground: Shape[] = [
  blob('field', [-760, 180], 760, 900, 91),
  blob('field', [860, 200], 700, 900, 92),
  blob('field', [0, -560], 1900, 460, 93),
  box('park', [62, 128], 780, 360),
  ...canal(22),
  ...canal(145),
  ...canal(268),
  area('water', [-320, 10], [-294, 10], [-294, 480], [-320, 480]),
  area('water', [418, 10], [444, 10], [444, 480], [418, 480]),
  blob('water', [62, 420], 420, 170, 94),
  box('parking', [-58, -24], 46, 24),
];

const ways: Shape[] = [
  way('road', [-2000, -150], [-500, -132], [0, -128], [600, -136], [2000, -120]),
  way('lane', [20, -128], [22, -60], [22, 0], [22, 79], [22, 140], [22, 209]),
  way('lane', [22, 79], [-6, 79]),
  way('lane', [22, 79], [54, 79]),
  way('lane', [22, 209], [-6, 209]),
  way('lane', [22, 209], [54, 209]),
  way('path', [22, 209], [24, 290], [40, 336]),
];

const buildings: Shape[] = [
  ...house([0, -6], 20, 12),
  box('deck', [42, 338], 30, 8),
  ...house([24, 318], 12, 7),
];

export function drawHofMunster(): Shape[] {
  const drawn = [...ground, ...ways, ...drawLanes(hofMunsterLanes), ...buildings];
  // The park measures 780 by 360 m, so spacing 58 gives 280,800 / 3,364, rounded to 83 groups, or
  // 415 positions. Those on water, roofs or ways are then dropped.
  return [
    ...drawn,
    ...trees(drawn, 'park', 58, 96),
    label('Koogmeer', [110, 420], 'water-label'),
    label('Polderdijk', [-230, -142]),
  ];
}
