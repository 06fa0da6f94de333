// Draws the flags of the language list. They are round, so that a white stripe is visible on a
// white background.
import { assets, toPng } from './render.js';

const bands = (colours, upright) =>
  colours
    .map((colour, i) => {
      // The extra 0.3 lets neighbouring bands overlap, which prevents thin gaps. Three bands start
      // at 0, 32 and 64 and are 32.3 wide; the excess of the last one falls outside the image.
      const [start, size] = [(i * 96) / colours.length, 96 / colours.length + 0.3];
      const place = upright
        ? `x="${start}" width="${size}" height="96"`
        : `y="${start}" width="96" height="${size}"`;
      return `<rect ${place} fill="${colour}"/>`;
    })
    .join('');

function stars() {
  // Ten points, 36 degrees apart, alternate between an outer radius of 3.8 and an inner one of
  // 1.5. The first points straight up.
  const points = Array.from({ length: 10 }, (_, i) => {
    const [radius, angle] = [i % 2 ? 1.5 : 3.8, (i * Math.PI) / 5];
    return `${radius * Math.sin(angle)},${-radius * Math.cos(angle)}`;
  });
  // Odd rows shift by 5, so their fifth star lands at x = 50, on the edge of the blue field. The
  // filter below removes it, which leaves rows of 5 and 4.
  const rows = Array.from({ length: 5 }, (_, row) =>
    Array.from({ length: 5 }, (_, column) => [5 + column * 10 + (row % 2) * 5, 6 + row * 10]),
  );
  return rows
    .flat()
    .filter(([x]) => x < 50)
    .map(
      ([x, y]) =>
        `<polygon points="${points.join(' ')}" fill="#fff" transform="translate(${x} ${y})"/>`,
    )
    .join('');
}

/**
 * Seven stripes are 7 * 96 / 13 = 51.7 high, which the blue field of 51.8 just covers.
 */
const stripes = Array.from({ length: 13 }, (_, i) => (i % 2 ? '#FFFFFF' : '#B22234'));
const flags = {
  nl: bands(['#AE1C28', '#FFFFFF', '#21468B']),
  de: bands(['#1A1A1A', '#DD0000', '#FFCE00']),
  fr: bands(['#0A2A7D', '#FFFFFF', '#E1000F'], true),
  dk: '<rect width="96" height="96" fill="#C8102E"/><path d="M31,0H45V41H96V55H45V96H31V55H0V41H31Z" fill="#FFFFFF"/>',
  us: `${bands(stripes)}<rect width="50" height="51.8" fill="#3C3B6E"/>${stars()}`,
};

for (const [country, flag] of Object.entries(flags)) {
  // The ring covers radius 46 to 47.5, so it ends exactly at the clipped edge.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">
<clipPath id="round"><circle cx="48" cy="48" r="47.5"/></clipPath><g clip-path="url(#round)">${flag}</g>
<circle cx="48" cy="48" r="46.75" fill="none" stroke="#0B222E" stroke-opacity=".16" stroke-width="1.5"/></svg>`;
  toPng(svg, 128, new URL(`flags/${country}.png`, assets));
}
