// Draws the images of the birthday banner: a closed and an open present, and the confetti around
// it.
import { mkdirSync, writeFileSync } from 'node:fs';

const folder = new URL('../../src/assets/birthday/', import.meta.url);
const orange = { top: '#FFB850', left: '#F98F1E', right: '#E4571A' };
const cream = { top: '#FFFFFF', left: '#FFF3DC', right: '#EACB9C' };
const inside = { left: '#B8431A', right: '#8F2F14', floor: '#6E2410' };

const path = (data, fill, more = '') => `<path d="${data}" fill="${fill}"${more}/>`;
const round = value => Number(value.toFixed(1));
const polygon = (points, fill) =>
  path(`M${points.map(point => point.map(round)).join('L')}Z`, fill);
const place = (x, y, content, more = '') =>
  `<g transform="translate(${x} ${y})${more}">${content}</g>`;

/**
 * Projects a corner of the present onto the image. x runs along the wide side, y towards the
 * viewer, and z upwards.
 */
const corner = ([x, y, z]) => [0.9 * x - 0.6 * y, 0.24 * x + 0.36 * y - z];
const side = (points, fill) => polygon(points.map(corner), fill);
const BAND = 5;

const front = (from, to, y, low, high, fill) =>
  side(
    [
      [from, y, low],
      [to, y, low],
      [to, y, high],
      [from, y, high],
    ],
    fill,
  );
const flank = (from, to, x, low, high, fill) =>
  side(
    [
      [x, from, low],
      [x, to, low],
      [x, to, high],
      [x, from, high],
    ],
    fill,
  );
const level = (x, y, z, fill) =>
  side(
    [
      [-x, -y, z],
      [x, -y, z],
      [x, y, z],
      [-x, y, z],
    ],
    fill,
  );

/**
 * Draws the two visible sides of a box. The wide side is lit, and the narrow side is in the shade.
 */
const walls = (x, y, low, high) =>
  [
    front(-x, x, y, low, high, orange.left) + front(-BAND, BAND, y, low, high, cream.left),
    flank(-y, y, x, low, high, orange.right) + flank(-BAND, BAND, x, low, high, cream.right),
  ].join('');
const lid = (x, y, low, high) =>
  [
    walls(x, y, low, high),
    level(x, y, high, orange.top),
    level(x, BAND, high, cream.top) + level(BAND, y, high, cream.top),
  ].join('');

/** Draws the shadow of the lid on the sides. */
const shade = (x, y, low, high) =>
  `<g opacity=".33">${front(-x, x, y, low, high, '#8F2F14')}${flank(-y, y, x, low, high, '#8F2F14')}</g>`;

const bow = [
  path('M-2,0C-12,1,-21,5,-27,12L-19,12L-17,18C-12,11,-5,6,2,3Z', '#F4DDB2'),
  path('M2,0C9,3,16,7,20,15L12,14L9,20C7,13,3,7,-1,3Z', '#D9B27A'),
  path('M0,0C-8,-22,-34,-30,-33,-13C-32,-1,-14,3,0,0Z', cream.left),
  path('M-4,-3C-11,-15,-28,-21,-27,-12C-26,-5,-13,-2,-4,-3Z', '#DDB47C'),
  path('M0,0C6,-24,32,-33,33,-16C33,-3,14,2,0,0Z', cream.right),
  path('M4,-3C9,-17,27,-24,27,-15C27,-7,13,-3,4,-3Z', '#C08F56'),
  path('M-6,-5Q0,-9,6,-5Q8,0,6,4Q0,7,-6,4Q-8,0,-6,-5Z', cream.top),
].join('');

/** Draws a star. Each ray has a lit and a shaded half. */
function star(radius, lit = '#FFE27A', shaded = '#FFB02E') {
  const point = (index, length) => {
    const angle = (index * Math.PI) / 5;
    return [length * Math.sin(angle), -length * Math.cos(angle)];
  };
  return Array.from({ length: 5 }, (_, i) => {
    const [before, tip, after] = [
      point(2 * i - 1, radius * 0.48),
      point(2 * i, radius),
      point(2 * i + 1, radius * 0.48),
    ];
    return polygon([[0, 0], before, tip], lit) + polygon([[0, 0], tip, after], shaded);
  }).join('');
}

const contact = (x, y, radius) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${round(radius / 5)}" fill="#0B222E" opacity=".2"/>`;

const present =
  contact(50, 127, 42) +
  place(51, 104, walls(25, 20, -8, 37) + shade(25, 20, 31, 37) + lid(28, 23, 37, 50)) +
  place(51, 53, bow);

const paper = (x, y, turn, fill) =>
  place(x, y, path('M-4,-2.5H4V2.5H-4Z', fill), ` rotate(${turn})`);
const streamer = (data, stroke) =>
  `<path d="${data}" stroke="${stroke}" stroke-width="3" stroke-linecap="round"/>`;

const openPresent = [
  contact(46, 96, 38),
  place(
    46,
    78,
    [
      // Draws the inside of the far sides first, then the confetti, then the near sides.
      front(-25, 25, -20, -6, 26, inside.left),
      flank(-20, 20, -25, -6, 26, inside.right),
    ].join(''),
  ),
  path('M11.5,53.2L1,10Q46,-10,93,10L80.5,50.8L56.5,65.2Z', 'url(#light)'),
  streamer('M40,54C30,44,48,38,36,30S40,16,30,12', '#66CEF5'),
  streamer('M56,54C66,46,50,38,62,31S58,18,68,14', '#F28AA5'),
  place(49, 27, star(12)),
  paper(22, 34, 30, '#FFFFFF') + paper(74, 38, -25, '#FFE27A') + paper(46, 8, 12, '#F28AA5'),
  paper(16, 17, -40, '#66CEF5') + paper(80, 24, 50, '#FFFFFF'),
  place(46, 78, walls(25, 20, -6, 26)),
  contact(82, 97, 18),
  place(80, 86, lid(17, 14, 0, 8), ' rotate(20)'),
].join('');
const light =
  '<linearGradient id="light" x1="0" y1="1" x2="0" y2="0"><stop offset="0" stop-color="#FFF6C9" stop-opacity=".85"/><stop offset="1" stop-color="#FFF6C9" stop-opacity="0"/></linearGradient>';

const pictures = {
  present: [100, 140, present],
  'present-open': [105, 105, `<defs>${light}</defs>${openPresent}`],
  'particle-star': [28, 28, place(14, 15, star(13.5), ' rotate(12)')],
  'particle-rectangle': [
    24,
    24,
    path('M3,9L14,3L21,14L10,21Z', '#66CEF5') + path('M3,9L14,3L10,21Z', '#A9E4F8'),
  ],
  'particle-shadow': [
    28,
    28,
    '<defs><radialGradient id="shade"><stop offset="0" stop-color="#0B222E" stop-opacity=".35"/><stop offset="1" stop-color="#0B222E" stop-opacity="0"/></radialGradient></defs><ellipse cx="19" cy="22" rx="9" ry="4" fill="url(#shade)"/>',
  ],
  'particle-circle': [
    14,
    14,
    '<defs><radialGradient id="ball" cx=".35" cy=".3" r=".75"><stop offset="0" stop-color="#FFB3C4"/><stop offset="1" stop-color="#E0466E"/></radialGradient></defs><circle cx="7" cy="7" r="7" fill="url(#ball)"/>',
  ],
};

mkdirSync(folder, { recursive: true });
for (const [name, [width, height, content]] of Object.entries(pictures)) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${content}</svg>`;
  writeFileSync(new URL(`${name}.svg`, folder), svg);
}
