// Draws landscapes that both brands use.
import { Picture } from '../illustrations/things.js';

/**
 * The layers get darker from far to ground, so that the nearest hills stand out most from the
 * haze.
 */
const mist = {
  sky: ['#BCCCD1', '#D6E0E0', '#EAEDE6'],
  sun: '#F6F3E6',
  halo: '#FBF8EA',
  far: ['#C3D1D3', '#B7C7CA'],
  ridge: ['#A9BCC0', '#9CB1B5'],
  meadow: ['#8CA4A8', '#7F999D'],
  ground: ['#708C90', '#5F7C81'],
  tree: '#64838A',
  treeShade: '#55737A',
  treeFar: '#9DB2B6',
  trunk: '#55737A',
  wood: '#C9D2CF',
  woodShade: '#A9B7B7',
  roof: '#4D6A72',
  roofShade: '#425D65',
  pane: '#F6EFD9',
  paneFoot: '#DCE5E1',
  cloud: '#F4F5F1',
};

/** Draws the image that replaces a missing one. It has to fit a tile, a card and a wide header. */
export function mistyMorning() {
  const art = new Picture('tvk-light', 360, 360);
  // Changes art.tone itself, so that firs, house and the other methods of art use the misty
  // colours too. This has to happen before they are called. Colours that mist does not name keep
  // their value from the theme.
  const tone = Object.assign(art.tone, mist);
  // The layers go from far to near. The path starts at y = 252, the ground line of the house, and
  // the two hills in front come later to cover its edges.
  art.add(
    art.rect(0, 0, 360, 360, 0, art.gradient(tone.sky)),
    art.circle(252, 118, 96, art.glow(tone.halo)),
    art.circle(252, 118, 25, tone.sun),
    art.cloud(62, 92, 74, 0.8),
    art.hill(
      'M0,176C44,148,86,138,126,160C168,182,204,146,252,150C300,154,330,172,375,160',
      tone.far,
    ),
    art.treeline(
      [
        [236, 196, 15],
        [249, 195, 20],
        [262, 195, 16],
        [275, 196, 21],
        [288, 196, 15],
      ],
      tone.treeFar,
    ),
    art.hill('M0,200C70,178,140,190,200,194S320,180,375,192', tone.ridge),
    art.hill('M0,232C80,212,150,222,220,224S330,212,375,222', tone.meadow),
    art.firs([
      [96, 244, 62],
      [122, 246, 46],
      [282, 240, 58],
      [306, 244, 42],
    ]),
    art.house(136, 252, 50),
    art.path(
      'M172,252C170,268,196,276,206,292C218,312,226,336,226,362H118C140,326,160,304,150,284C146,272,146,262,152,252Z',
      tone.sky[1],
    ),
    art.path('M0,268C50,250,106,254,140,274C166,292,140,326,118,362H0Z', art.gradient(tone.ground)),
    art.path(
      'M196,362C206,330,226,290,270,272C304,260,334,262,375,270V362Z',
      art.gradient(tone.ground),
    ),
    art.firs([
      [40, 300, 96],
      [328, 306, 112],
    ]),
  );
  return art.svg();
}

/** Draws the sky that appears when the guest pulls a header down. */
export function starrySky() {
  const art = new Picture('tvk-dark', 390, 300);
  const { tone } = art;
  // The seed is set before the first call of art.random(), because the stars and the heights of
  // the trees both take their numbers from it.
  art.seed = 23;
  const stars = Array.from({ length: 150 }, () => {
    // The exponent moves the stars up a little: 0.5 becomes about 0.42, or 99 of the 235 units
    // that they may use.
    const height = art.random() ** 1.25;
    // The fourth power keeps most stars small. A random value of 0.5 gives a radius of about 0.43,
    // while the largest possible is just under 1.65.
    const size = 0.35 + art.random() ** 4 * 1.3;
    return art.circle(art.random() * 390, height * 235, size, '#FFFFFF', 0.3 + art.random() * 0.65);
  });
  // The arguments are evaluated in order, so the trees take their random numbers after the stars.
  // A different number of stars therefore also changes the trees.
  art.add(
    art.rect(0, 0, 390, 300, 0, art.gradient(['#081A2E', '#12304A', '#28596C', '#4F8A8C'])),
    ...stars,
    art.circle(96, 96, 62, art.glow(tone.halo, 0.3)),
    art.circle(96, 96, 15, tone.sun),
    art.hill(
      'M0,262C50,236,96,240,140,254C190,268,226,240,276,236C320,234,356,250,400,244',
      ['#21525C', '#1B4750'],
      0.15,
    ),
    art.treeline(
      Array.from({ length: 34 }, (_, i) => [
        i * 12,
        298 - 6 * Math.sin(i * 0.5),
        28 + 14 * art.random(),
      ]),
      '#143A42',
    ),
    art.path('M0,286C90,276,210,290,400,280V300H0Z', '#143A42'),
  );
  return art.svg();
}
