// Draws the stamps for the cards of the wishing tree: a tree for an open wish, and a bell for an
// answered one.
import { mkdirSync, writeFileSync } from 'node:fs';

/**
 * Both sides must be multiples of the pitch, so that whole holes fit: 12 across and 16 down.
 */
const [WIDTH, HEIGHT] = [144, 192];
/** Radius of the perforation holes, and the distance from one hole to the next. */
const HOLE = 4.2;
/**
 * Has to exceed a hole's diameter of 8.4, or no paper would remain between two holes.
 */
const PITCH = 12;
const folder = new URL('../../src/assets/images/wishes/', import.meta.url);
const range = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');
const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}"${more}/>`;
const circle = (x, y, r, fill, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"${more}/>`;
const gradient = (id, from, to) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** Returns the outline of a stamp with perforated edges. */
function perforated() {
  // Leaves 3.6 units of straight edge per hole. Half of it goes on each side of the hole, which
  // centres the hole in its step and keeps the corners solid.
  const flat = PITCH - 2 * HOLE;
  const side = (length, along, bite) =>
    range(length / PITCH, () => `${along(flat / 2)}${bite}${along(flat / 2)}`);
  // The path runs clockwise, so a sweep flag of 0 bends each arc into the paper. With 1, the edge
  // would have bumps instead of holes.
  const arc = (dx, dy) => `a${HOLE},${HOLE},0,0,0,${dx},${dy}`;
  return `M0,0${side(WIDTH, l => `h${l}`, arc(2 * HOLE, 0))}${side(HEIGHT, l => `v${l}`, arc(0, 2 * HOLE))}${side(WIDTH, l => `h${-l}`, arc(-2 * HOLE, 0))}${side(HEIGHT, l => `v${-l}`, arc(0, -2 * HOLE))}Z`;
}

const star = (x, y, r, fill) => {
  const corner = i => {
    // Corners follow every 36 degrees, starting at the top. Even ones are tips at the full radius,
    // odd ones notches at 0.44 of it: 11 and 4.84 for the tree's star.
    const [a, long] = [(i * Math.PI) / 5, i % 2 ? r * 0.44 : r];
    return `${(x + long * Math.sin(a)).toFixed(1)},${(y - long * Math.cos(a)).toFixed(1)}`;
  };
  return path(`M${Array.from({ length: 10 }, (_, i) => corner(i)).join('L')}Z`, fill);
};

const snow = [
  [30, 44],
  [52, 28],
  [112, 38],
  [98, 62],
  [34, 84],
  [116, 92],
  [26, 118],
  [120, 128],
  [46, 60],
  [84, 30],
];
/**
 * Every third flake, starting with the first, is larger.
 */
const flakes = range(snow.length, i =>
  circle(...snow[i], i % 3 ? 1.5 : 2.2, '#fff', ' opacity=".85"'),
);

/** Draws a fir tree. Each tier overlaps the tier below, and the light comes from the left. */
function tree() {
  // Each row holds the top, half the width and the height. The first tier ends at 52 + 42 = 94,
  // below the second one's top at 72, which gives the overlap.
  const tiers = [
    [52, 20, 42],
    [72, 29, 48],
    [96, 38, 52],
  ];
  // Both halves share the axis at x 72 and mirror each other, so a change to one curve has to be
  // made in the other too.
  const tier = ([top, half, high]) => {
    const foot = top + high;
    const left = `M72,${top}C${72 - half * 0.3},${top + high * 0.5},${72 - half * 0.7},${top + high * 0.8},${72 - half},${foot - 4}Q${72 - half / 2},${foot + 5},72,${foot}Z`;
    const right = `M72,${top}C${72 + half * 0.3},${top + high * 0.5},${72 + half * 0.7},${top + high * 0.8},${72 + half},${foot - 4}Q${72 + half / 2},${foot + 5},72,${foot}Z`;
    return path(left, '#3F8F4F') + path(right, '#24693C');
  };
  // The third number is an index into the colours below.
  const lights = [
    [62, 84, 0],
    [80, 88, 1],
    [56, 108, 1],
    [74, 104, 2],
    [90, 112, 0],
    [48, 136, 2],
    [64, 132, 0],
    [82, 138, 1],
    [98, 134, 2],
  ];
  const colours = ['#FFD98A', '#F74923', '#FFF3D6'];
  // Tiers are drawn from the lowest up, so that each covers the tip of the one beneath. Garlands
  // and lights follow, because the tiers would hide them.
  return [
    path('M66,144h12v18h-12Z', '#7A4E2E'),
    range(3, i => tier(tiers[2 - i])),
    path(
      'M50,118Q72,130,95,116M57,92Q72,101,88,90',
      'none',
      ' stroke="#FFE9B8" stroke-width="1.6" opacity=".8"',
    ),
    range(lights.length, i => circle(lights[i][0], lights[i][1], 3, colours[lights[i][2]])),
    circle(72, 46, 17, '#FFD98A', ' opacity=".22"'),
    star(72, 47, 11, '#FFC24A'),
  ].join('');
}

function bell() {
  const body =
    'M72,62C52,62,50,84,48,104C47,118,40,124,35,131H109C104,124,97,118,96,104C94,84,92,62,72,62Z';
  // Its right edge repeats the body's right edge in the opposite direction. Change both together,
  // or the shadow will leave the bell's contour.
  const shade = 'M72,62C92,62,94,84,96,104C97,118,104,124,109,131H84C88,108,86,80,72,62Z';
  // The leaf starts at the origin and points right, so the rotation swings it around its base. A
  // turn of -22 points right and slightly up, -158 left and slightly up.
  const leaf = (x, y, turn) =>
    path(
      'M0,0C8,-9,20,-10,30,0C20,10,8,9,0,0Z',
      '#2F7D45',
      ` transform="translate(${x} ${y}) rotate(${turn})"`,
    );
  // The clapper comes first, so that the rim covers its upper part, and the berries come last to
  // hide where the leaves meet. The body's gold gradient is defined in the stamp function.
  return [
    circle(72, 140, 8, '#C98A25'),
    path(body, 'url(#gold)'),
    path(shade, '#C98A25', ' opacity=".55"'),
    path(
      'M57,80C54,90,54,98,52,108',
      'none',
      ' stroke="#FFF3D6" stroke-width="4" stroke-linecap="round" opacity=".8"',
    ),
    path('M33,129H111Q115,129,115,133T111,137H33Q29,137,29,133T33,129Z', '#F2BC55'),
    leaf(72, 58, -158) + leaf(72, 58, -22) + leaf(70, 56, -128) + leaf(74, 56, -52),
    circle(66, 58, 5, '#F74923') + circle(78, 58, 5, '#D9361A') + circle(72, 50, 5, '#F7684A'),
  ].join('');
}

function stamp(name, [top, foot], scene) {
  // The lower edge and the sides match the sky panel, which ends at y 182 and spans x 10 to 134.
  const ground = path('M10,158Q46,142,80,152T134,146V182H10Z', '#E8F1FA');
  // From back to front: paper, sky, flakes, snowy ground and scene. The panel's inset of 10
  // exceeds the holes' depth of 4.2, so a rim of paper remains.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}"><defs>${gradient('sky', top, foot)}${gradient('gold', '#FFD98A', '#E5A233')}</defs>${path(perforated(), '#FBF6EA')}<rect x="10" y="10" width="124" height="172" rx="3" fill="url(#sky)"/>${flakes}${ground}${scene}</svg>\n`;
  writeFileSync(new URL(`${name}.svg`, folder), svg);
}

mkdirSync(folder, { recursive: true });
stamp('stamp_tree', ['#0F2F4A', '#3C6E8F'], tree());
stamp('stamp_bell', ['#7E1B22', '#C23A35'], bell());
