/*
 * Draws a small park in the hills as shapes in metres around its origin. The fixed shapes, lanes
 * included, are in one list that is built on import, and `drawGlenLodge` adds trees and labels to
 * it when called.
 */
import { blob, box, house, label, type Shape, trees, way } from './draw.ts';
import { drawLanes, type Lane } from './lanes.ts';

export const glenLodgeOrigin = { latitude: 56, longitude: -4 };

export const glenLodgeLanes: Lane[] = [
  { first: 1, count: 5, start: [80, 96], heading: 24, kind: 'BUNGALOW', spacing: 46, across: 40 },
];

/**
 * The shore and the water share their centre and seed, so their outlines match and a band about 10
 * m wide remains around the lake: (436 - 416) / 2. Change both together.
 */
const drawing: Shape[] = [
  blob('heath', [-240, 560], 1500, 620, 101),
  blob('heath', [900, 420], 900, 900, 102),
  blob('heath', [-900, -240], 900, 760, 103),
  blob('wood', [-330, 250], 320, 260, 104),
  blob('wood', [420, -70], 380, 220, 105),
  blob('park', [90, 90], 520, 330, 106),
  blob('shore', [-260, -92], 436, 196, 107),
  blob('water', [-260, -92], 416, 176, 107),
  box('parking', [34, -40], 34, 22, 10),
  way('road', [-1800, -330], [-500, -262], [0, -226], [500, -252], [1800, -180]),
  way('lane', [10, -226], [22, -140], [12, -70], [0, -20]),
  way('lane', [12, -70], [52, -20], [64, 40], [62, 96]),
  way('path', [62, 96], [-20, 190], [-120, 330], [-60, 520], [140, 700]),
  way('path', [0, -20], [-60, -10], [-96, -30]),
  ...drawLanes(glenLodgeLanes),
  ...house([0, 0], 18, 10, 12),
  ...house([-62, 26], 20, 9, -8),
  box('deck', [-60, 14], 16, 8, -8),
  ...house([28, 34], 9, 7, 12),
  box('deck', [-112, -34], 30, 3.2, 12),
];

/**
 * A larger spacing gives fewer trees: one group per 150² = 22,500 m² on the heath, but per 33² =
 * 1,089 m² in the wood.
 */
export const drawGlenLodge = (): Shape[] => [
  ...drawing,
  ...trees(drawing, 'wood', 33, 111),
  ...trees(drawing, 'park', 62, 112),
  ...trees(drawing, 'heath', 150, 113),
  label('Loch Morrow', [-270, -96], 'water-label'),
  label('Glen Road', [-300, -254]),
  label('Morrow Moor', [170, 410]),
];
