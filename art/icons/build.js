// Writes the icon font, and maps from each icon's name to its code point and its path. Also writes
// a contact sheet of all icons.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { path, simplify, stroke, toText, union, windByDepth } from './geometry.js';
import { glyphs } from './glyphs.js';
import { marks, withHat } from './marks.js';

/**
 * Codes count up from here in the order of the glyphs, so inserting or moving a glyph changes the
 * codes after it. The font and the maps must therefore be used from the same run. Unicode's
 * private use area ends at 0xf8ff, which leaves room for 4096 icons.
 */
const FIRST_CODE = 0xe900;
const assets = new URL('../../src/assets/', import.meta.url);
const packaged = new URL('../node_modules/@phosphor-icons/core/assets/', import.meta.url);

function packagedPaths(icon) {
  const [weight, name] = icon.split('/');
  // Every weight but regular is repeated in the file name: bold/heart becomes bold/heart-bold.svg,
  // and regular/heart becomes regular/heart.svg.
  const file = `${weight}/${name}${weight === 'regular' ? '' : `-${weight}`}.svg`;
  const svg = readFileSync(new URL(file, packaged), 'utf8');
  // The space before the d keeps attributes such as id from matching.
  return [...svg.matchAll(/ d="([^"]+)"/g)].map(match => match[1]);
}

/**
 * The first source present wins: a packaged icon, then a figure with a hat, then own lines and
 * solids. The mark is added before the contours are merged, because the winding depends on the
 * final holes.
 */
function draw({ from, figure, hat, lines = [], solids = [], mark }) {
  let shape;
  if (from) shape = union(...packagedPaths(from).map(path));
  else if (figure) shape = withHat(figure, hat);
  else shape = union(...lines.map(line => stroke(line)), ...solids.map(path));
  if (mark) shape = marks[mark](shape);
  return windByDepth(toText(simplify(shape)));
}

// An unchanged icon keeps its original path, because the path operations would make it longer.
const icons = Object.entries(glyphs).map(([name, glyph], index) => ({
  name,
  code: FIRST_CODE + index,
  data: typeof glyph === 'string' ? packagedPaths(glyph).join('') : draw(glyph),
}));

// A font's y axis points upwards. Its em square has 1024 units, and the baseline is 64 units above
// the bottom.
const fontGlyphs = icons.map(({ name, code, data }) => {
  // Scales the 256 grid to 1024 and flips it. The top, 0, lands on the ascent of 960, and the
  // bottom, 256, on the descent of -64.
  const upright = svgpath(data).scale(4, -4).translate(0, 960).round(0).toString();
  return `<glyph glyph-name="${name}" unicode="&#${code};" horiz-adv-x="1024" d="${upright}"/>`;
});
const svgFont = `<?xml version="1.0"?><svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="icomoon" horiz-adv-x="1024">
<font-face font-family="icomoon" units-per-em="1024" ascent="960" descent="-64"/>
<missing-glyph horiz-adv-x="1024"/>${fontGlyphs.join('')}</font></defs></svg>`;
/**
 * A fixed timestamp keeps the creation time out of the font, so unchanged icons don't change the
 * file.
 */
const font = Buffer.from(svg2ttf(svgFont, { ts: 0, version: '1.0' }).buffer);
writeFileSync(new URL('fonts/icomoon.ttf', assets), font);

const codes = icons.map(({ name, code }) => {
  // Names that start with a small letter and contain just letters, digits or underscores need no
  // quotes. One with a hyphen does.
  const key = /^[a-z]\w*$/.test(name) ? name : `'${name}'`;
  return `  ${key}: 0x${code.toString(16)},`;
});
writeFileSync(
  new URL('icons.ts', assets),
  `// Written by art/icons/build.js.

/** The code point of each glyph in the font "icomoon". */
export const icons = {
${codes.join('\n')}
};
`,
);

/**
 * These paths use the font's 1024 units, but their y axis still points downwards, as SVG expects.
 */
const paths = icons.map(({ name, data }) => [name, svgpath(data).scale(4).round(0).toString()]);
writeFileSync(
  new URL('iconPaths.json', assets),
  `${JSON.stringify(Object.fromEntries(paths), null, 1)}\n`,
);

const cells = icons.map(({ name, code }) => `<div><i>&#${code};</i>${name}</div>`);
mkdirSync(new URL('../sheets/', import.meta.url), { recursive: true });
writeFileSync(
  new URL('../sheets/icons.html', import.meta.url),
  `<!doctype html><meta charset="utf-8"><style>
@font-face { font-family: icomoon; src: url(../../src/assets/fonts/icomoon.ttf) }
body { display: grid; grid-template-columns: repeat(14, 1fr); gap: 14px 4px; width: 1560px;
  font: 10px sans-serif; text-align: center; color: #485962 }
i { display: block; font: 40px/1.2 icomoon; color: #0b222e }</style>${cells.join('')}`,
);
console.log(`${icons.length} glyphs, ${font.length} bytes`);
