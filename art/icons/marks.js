// Adds ticks, hearts, slashes and festive hats to icons, on a grid of 256 units.
import { cut, disc, grow, path, stroke, union } from './geometry.js';

export const bell = [
  'M64,136a64,64,0,0,1,128,0c0,28,7,46,14,57a4,4,0,0,1-4,7H54a4,4,0,0,1-4-7C57,182,64,164,64,136Z',
  'M104,200a24,24,0,0,0,48,0',
];
const head = 'M176,112a48,48,0,1,1-96,0a48,48,0,1,1,96,0Z';
/**
 * Open for the outline figure. The filled one appends a Z, which closes it along the bottom.
 */
const shoulders = 'M32,216A112,112,0,0,1,224,216';

const figures = {
  bell: () => union(...bell.map(line => stroke(line))),
  person: () => union(stroke(head), stroke(shoulders)),
  'filled person': () => union(grow(path(head), 16), grow(path(`${shoulders}Z`), 16)),
};

/**
 * The shape is what gets drawn, and the larger gap is what gets cut from the figure. Filled, they
 * grow by 6 and 15 units, which leaves 9 clear around the hat.
 */
function partyHat(filled) {
  const cone = path('M92,74L132,14L164,66C142,62,114,64,92,74Z');
  return filled
    ? { shape: grow(cone, 12), gap: grow(cone, 30) }
    : { shape: stroke(cone, 14), gap: grow(cone, 16) };
}

function bobbleHat(filled) {
  const cap = path('M88,72C90,36,116,14,148,18C176,22,190,42,194,66L168,66Z');
  const brim = 'M84,78L172,78';
  return {
    shape: union(filled ? cap : stroke(cap, 14), stroke(brim, filled ? 22 : 16), disc(196, 80, 14)),
    gap: union(
      grow(cap, filled ? 26 : 14),
      stroke(brim, filled ? 42 : 18),
      disc(196, 80, filled ? 22 : 20),
    ),
  };
}

const hats = { party: partyHat, bobble: bobbleHat };

export function withHat(figure, hat) {
  // Cuts before adding the hat, since the gap covers the hat's own area and would erase it.
  const { shape, gap } = hats[hat](figure === 'filled person');
  return union(cut(figures[figure](), gap), shape);
}

// Each function adds a badge with a gap around it. Without the gap, the badge isn't recognisable at
// 20 px.
export const marks = {
  tick(icon) {
    // The tick is a hole in the disc. A cut of radius 58 around the disc of 44 leaves a ring of 14
    // units.
    const badge = cut(disc(196, 196, 44), stroke('M176,198L190,212L218,182', 13));
    return union(cut(icon, disc(196, 196, 58)), badge);
  },
  heart(icon) {
    const heart = path(
      'M196,240C196,240,144,212,144,178a28,28,0,0,1,52-14a28,28,0,0,1,52,14C248,212,196,240,196,240Z',
    );
    // Growing by 26 clears 13 units on each side of the heart.
    return union(cut(icon, grow(heart, 26)), heart);
  },
  slash(icon) {
    const line = 'M48,40L208,216';
    // Widths of 44 and 16 leave 14 units free on both sides of the line.
    return union(cut(icon, stroke(line, 44)), stroke(line));
  },
};
