// Draws the Easter eggs. Each has the same outline, shadow and highlight, and its own pattern.
import { mkdirSync, writeFileSync } from 'node:fs';
import { assets } from '../images/render.js';

/**
 * The shape spans x 2 to 54 and y 2 to 70 in a picture of 56 by 72. Those 2 units of margin leave
 * room for the dashed stroke of the empty egg, which extends 1 unit beyond the path.
 */
const outline = 'M28,2C43,2,54,24,54,42C54,60,43,70,28,70S2,60,2,42C2,24,13,2,28,2Z';
const folder = new URL('eggs/', assets);
const range = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

/**
 * Bands cover the full width and rely on the egg's clip to trim them. With y 0 and height 72, one
 * also serves as the background and as the shading.
 */
const band = (y, height, colour) =>
  `<rect y="${y}" width="56" height="${height}" fill="${colour}"/>`;
const line = (data, colour, width) =>
  `<path d="${data}" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" fill="none"/>`;
const dots = (y, count, radius, colour) =>
  range(count, i => {
    // Centres each dot in one of equal columns: 4 dots lie at 7, 21, 35 and 49.
    const x = (((i + 0.5) * 56) / count).toFixed(1);
    return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`;
  });

/**
 * Even points lie low and odd ones high, so zigzag(34, 7) runs from -2,34 to 2.3,41 and then
 * 10.9,34. The last point is at 62.3, so both ends are hidden outside the picture.
 */
const zigzag = (y, height) =>
  `M-2,${y}${range(8, i => `L${((i * 60) / 7 + 2.3).toFixed(1)},${y + (i % 2 ? 0 : height)}`)}`;
/**
 * Each repeat is 16 wide. The t command mirrors the previous control point, which turns the second
 * half into a trough. A curve reaches half its control height, so height 7 gives crests of 3.5.
 */
const wave = (y, height) => `M-4,${y}${range(5, () => `q4,${-height},8,0t8,0`)}`;

/**
 * Angle 0 puts the first petal straight above the centre, and the others follow every 72 degrees.
 * The middle comes last to cover the petals' inner edges.
 */
function flower(x, y, radius, petals, middle) {
  const petal = i => {
    const angle = (i * 2 * Math.PI) / 5;
    const [cx, cy] = [x + radius * Math.sin(angle), y - radius * Math.cos(angle)];
    return `<circle cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" r="${(radius * 0.62).toFixed(1)}" fill="${petals}"/>`;
  };
  return `${range(5, petal)}<circle cx="${x}" cy="${y}" r="${radius / 2}" fill="${middle}"/>`;
}

const leaf = (x, y, angle) =>
  `<path d="M0,0Q5,-6,0,-14Q-5,-6,0,0Z" fill="#5AA423" transform="translate(${x} ${y}) rotate(${angle})"/>`;
const diamonds = (row, colour) =>
  range(5, i => {
    // Odd rows shift by half a step, 6.2, so that their diamonds sit between those of the row
    // above.
    const x = ((i + (row % 2) / 2) * 12.4).toFixed(1);
    return `<path d="M${x},${12 + row * 15}l4.4,5.6l-4.4,5.6l-4.4,-5.6Z" fill="${colour}"/>`;
  });

/**
 * An entry holds the background colour, then pattern parts from back to front. Its position gives
 * the file number, so reordering entries renames the files.
 */
const eggs = [
  [
    '#F9B233',
    band(24, 7, '#FFF3D6') + band(46, 7, '#FFF3D6'),
    line(zigzag(34, 7), '#F74923', 3.4) + dots(62, 5, 2, '#F74923') + dots(15, 4, 2, '#F74923'),
  ],
  [
    '#5AA423',
    line(wave(22, 7) + wave(52, 7), '#DDF3A0', 4),
    flower(14, 38, 5, '#fff', '#F7931D') + flower(42, 38, 5, '#fff', '#F7931D'),
    flower(28, 37, 5, '#FFE08A', '#F74923'),
  ],
  [
    '#66CEF5',
    dots(14, 3, 3.2, '#fff') + dots(26, 4, 3.4, '#fff') + dots(39, 5, 3.6, '#008BB2'),
    dots(52, 4, 3.4, '#fff') + dots(63, 3, 3, '#fff'),
  ],
  [
    '#F28AA5',
    band(30, 14, '#FFF1F4') + range(6, i => leaf(5 + i * 9.4, 43, i % 2 ? 18 : -18)),
    line(wave(22, 5) + wave(54, 5), '#fff', 3),
  ],
  [
    '#30B494',
    range(5, i => line(`M${-12 + i * 16},-2L${16 + i * 16},74`, '#BFF0DF', 5)),
    band(32, 11, '#FFF3D6') + dots(37.5, 6, 2.6, '#F7931D'),
  ],
  [
    '#9C7BD8',
    line(zigzag(18, 8) + zigzag(28, 8), '#fff', 3),
    band(43, 10, '#FFE08A') + dots(48, 6, 2.4, '#9C7BD8') + dots(61, 4, 2.2, '#fff'),
  ],
  [
    '#F74923',
    band(18, 5, '#FFD9B0') + band(52, 5, '#FFD9B0') + flower(28, 38, 8, '#FFF3D6', '#F9B233'),
    flower(6, 38, 5, '#FFD9B0', '#fff') + flower(50, 38, 5, '#FFD9B0', '#fff'),
  ],
  ['#FFF0CF', ...['#F7931D', '#5AA423', '#66CEF5', '#F28AA5'].map((c, row) => diamonds(row, c))],
];

const svg = content =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="56" height="72" viewBox="0 0 56 72" fill="none">${content}</svg>`;
const shade =
  '<radialGradient id="shade" cx=".36" cy=".3" r=".75"><stop offset=".55" stop-color="#0B222E" stop-opacity="0"/><stop offset="1" stop-color="#0B222E" stop-opacity=".34"/></radialGradient>';
const clip = `<clipPath id="egg"><path d="${outline}"/></clipPath>`;

mkdirSync(folder, { recursive: true });
for (const [index, [colour, ...pattern]] of eggs.entries()) {
  // The shading lies above the pattern to darken it too, and the highlight lies above both.
  const egg = `<defs>${clip}${shade}</defs><g clip-path="url(#egg)">${band(0, 72, colour)}${pattern.join('')}${band(0, 72, 'url(#shade)')}<ellipse cx="17" cy="20" rx="5" ry="9" fill="#fff" opacity=".42" transform="rotate(24 17 20)"/></g>`;
  writeFileSync(new URL(`egg-${index + 1}.svg`, folder), svg(egg));
}
const empty = `<path d="${outline}" fill="#fff" fill-opacity=".1" stroke="#fff" stroke-opacity=".75" stroke-width="2" stroke-dasharray="5 4" stroke-linecap="round"/>`;
writeFileSync(new URL('egg-outline.svg', folder), svg(empty));
