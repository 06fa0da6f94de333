import { animation, colour, group, layer, value } from './lottie.js';

const SMOOTH = [0.45, 0, 0.25, 1];

const circle = diameter => ({ ty: 'el', s: value([diameter, diameter]), p: value([0, 0]), d: 1 });

/**
 * The stops form one flat list of position, red, green and blue. Three colours are placed at 0,
 * 0.5 and 1; a single colour would divide zero by zero.
 */
const stroke = (colours, width) => ({
  ty: 'gs',
  o: value(100),
  w: value(width),
  lc: 2,
  lj: 2,
  ml: 4,
  t: 1,
  s: value([-160, -160]),
  e: value([160, 160]),
  g: {
    p: colours.length,
    k: { a: 0, k: colours.flatMap((hex, i) => [i / (colours.length - 1), ...colour(hex)]) },
  },
});

/**
 * Creates a spinner: an arc that grows, turns once and shrinks, and a thin ring that appears half
 * way.
 */
export function loader(colours) {
  // Start and end are percentages of the circle. The arc covers 2% at frame 0, 70% at frame 30 and
  // 2% again at frame 60. The offset turns it by 360 degrees with a linear easing, so the turning
  // doesn't slow down where the loop restarts.
  const trim = {
    ty: 'tm',
    s: value([
      [0, 0, SMOOTH],
      [30, 8, SMOOTH],
      [60, 98],
    ]),
    e: value([
      [0, 2, SMOOTH],
      [30, 78, SMOOTH],
      [60, 100],
    ]),
    o: value([
      [0, 0, [0.3, 0.3, 0.7, 0.7]],
      [60, 360],
    ]),
    m: 1,
  };
  // The ring is invisible until frame 22 and gone by frame 50, while it doubles in size. At its
  // largest it is 480 wide plus a stroke of 20, which still fits the canvas of 512.
  const flash = {
    at: [256, 256, 0],
    opacity: [
      [0, 0],
      [22, 0, [0.3, 0, 0.6, 1]],
      [29, 70, [0.3, 0, 0.6, 1]],
      [50, 0],
      [60, 0],
    ],
    scale: [
      [22, [100, 100, 100], [0.1, 0.6, 0.3, 1]],
      [50, [200, 200, 100]],
    ],
  };
  return animation('Tovema_loader_round', 60, [
    layer('arc', [group(circle(320), stroke(colours, 44)), trim], { at: [256, 256, 0], turn: -90 }),
    layer('ring', [group(circle(240), stroke(colours, 10))], flash),
  ]);
}

export const loaders = {
  green: ['#B0D411', '#6EBB20', '#30B494'],
  white: ['#FFFFFF', '#FFFFFF', '#FFFFFF'],
  blue: ['#00205E', '#00205E', '#00205E'],
};
