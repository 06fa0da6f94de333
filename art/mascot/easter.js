// Draws the mascot at Easter: a meadow full of painted eggs, and a juggler.
import { readFileSync } from 'node:fs';
import { assets } from '../images/render.js';
import { owl } from './owl.js';

const { PI, sin } = Math;

/** Draws one of the painted eggs. x and y are its middle. */
function egg(number, x, y, size = 1, turn = 0) {
  // The file is read again for every egg, and a number without a file throws.
  const picture = readFileSync(new URL(`eggs/egg-${number}.svg`, assets), 'utf8');
  // The transforms work from right to left: the egg's middle, 28,36, first moves to the origin, so
  // that scaling and turning happen around it.
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size}) translate(-28 -36)">${picture}</g>`;
}

/**
 * Draws a tuft of three blades on the line y. The middle one is the tallest, at twice the size: 22
 * units for size 11.
 */
const blades = (x, y, size, colour) =>
  `<path d="M${x - size},${y}Q${x - size * 0.9},${y - size},${x - size * 1.3},${y - size * 1.5}Q${x - size * 0.3},${y - size},${x - size * 0.2},${y}Q${x},${y - size * 1.4},${x + size * 0.2},${y - size * 2}Q${x + size * 0.4},${y - size},${x + size * 0.3},${y}Q${x + size * 0.7},${y - size},${x + size * 1.3},${y - size * 1.4}Q${x + size},${y - size * 0.6},${x + size},${y}Z" fill="${colour}"/>`;

/** Draws an egg whose lower end is hidden by grass. */
const inGrass = (number, x, y, size, turn) =>
  `<ellipse cx="${x}" cy="${y + 31 * size}" rx="${30 * size}" ry="${7 * size}" fill="#0B3A2E" opacity=".22"/>${egg(number, x, y, size, turn)}${blades(x - 14 * size, y + 38 * size, 11 * size, '#3F8F2A')}${blades(x + 15 * size, y + 39 * size, 9 * size, '#4C9F30')}`;

/**
 * Draws a tulip that grows up from x,y. The head starts at 3 times the size and its highest tip is
 * at 4.25, so size 17 gives about 72 units. The shade repeats the right edge of the head and has
 * to come last.
 */
function tulip(x, y, size, colour, shade) {
  const head = y - size * 3;
  return `<path d="M${x},${y}Q${x + size * 0.2},${y - size * 1.6},${x},${head}" stroke="#3F8F2A" stroke-width="${size * 0.26}" stroke-linecap="round"/>
<path d="M${x},${y}Q${x - size * 1.2},${y - size * 0.9},${x - size * 0.9},${y - size * 2.1}Q${x - size * 0.1},${y - size * 1.2},${x},${y}Z" fill="#4C9F30"/>
<path d="M${x - size * 0.7},${head - size * 1.1}L${x - size * 0.28},${head - size * 0.72}L${x},${head - size * 1.25}L${x + size * 0.28},${head - size * 0.72}L${x + size * 0.7},${head - size * 1.1}Q${x + size * 0.85},${head + size * 0.3},${x},${head + size * 0.3}Q${x - size * 0.85},${head + size * 0.3},${x - size * 0.7},${head - size * 1.1}Z" fill="${colour}"/>
<path d="M${x + size * 0.28},${head - size * 0.72}L${x + size * 0.7},${head - size * 1.1}Q${x + size * 0.85},${head + size * 0.3},${x},${head + size * 0.3}Q${x + size * 0.4},${head - size * 0.1},${x + size * 0.28},${head - size * 0.72}Z" fill="${shade}"/>`;
}

/** Draws a flower with five petals. */
const daisy = (x, y, size) =>
  `${[0, 72, 144, 216, 288].map(angle => `<ellipse cx="${x}" cy="${y - size * 0.62}" rx="${size * 0.36}" ry="${size * 0.5}" fill="#fff" transform="rotate(${angle} ${x} ${y})"/>`).join('')}<circle cx="${x}" cy="${y}" r="${size * 0.34}" fill="#F9B233"/>`;

/** Draws a flowering branch with painted eggs across an upper corner. */
function twig(side) {
  // The twig is drawn for the left corner, and a side of -1 mirrors it to the right one: x = 40
  // becomes 720 - 40 = 680.
  const blossoms = [
    [40, 30],
    [84, 58],
    [128, 52],
    [168, 84],
    [206, 70],
  ].map(([x, y], i) => {
    const petals = [0, 72, 144, 216, 288].map(
      angle =>
        `<ellipse cx="${x}" cy="${y - 9}" rx="7" ry="9" fill="${i % 2 ? '#FBD0DA' : '#F9BCCB'}" transform="rotate(${angle} ${x} ${y})"/>`,
    );
    return `${petals.join('')}<circle cx="${x}" cy="${y}" r="4" fill="#F28AA5"/>`;
  });
  // Each entry holds the position, the ends of the thread and the egg's number, which differs per
  // side. The thread stops 24 above the egg's middle, behind its upper end. Multiplying the turn
  // by side cancels the mirroring, so eggs on both sides lean the same way.
  const hanging = [
    [66, 44, 132, side > 0 ? 3 : 6],
    [148, 66, 118, side > 0 ? 5 : 2],
  ].map(
    ([x, from, to, number]) =>
      `<path d="M${x},${from}V${to - 24}" stroke="#fff" stroke-width="3"/>${egg(number, x, to, 0.74, side * 4)}`,
  );
  return `<g transform="translate(${side > 0 ? 0 : 720} 0) scale(${side} 1)"><path d="M-10,14C60,40,120,56,224,70M84,44C110,30,126,28,150,30" stroke="#8A5A3B" stroke-width="8" stroke-linecap="round"/>${hanging.join('')}${blossoms.join('')}</g>`;
}

/**
 * Built once, when the module is loaded, so its three egg files are read even if no scene is
 * drawn. The eggs come after the handle and before the front, which hides their lower halves.
 */
const basket = `<g transform="translate(578 604)"><ellipse cx="0" cy="62" rx="104" ry="13" fill="#0B3A2E" opacity=".24"/>
<path d="M-78,-18C-78,-128,78,-128,78,-18" stroke="#B9752F" stroke-width="11"/>
${egg(7, -46, -24, 0.92, -16)}${egg(3, 44, -26, 0.92, 14)}${egg(4, 0, -36, 1, 3)}
<path d="M-94,-14H94L74,58Q0,74,-74,58Z" fill="#E0A25B"/><path d="M40,-14H94L74,58Q54,65,30,67Z" fill="#C98843"/>
<path d="M-88,8H88M-82,30H82M-76,50H76" stroke="#B9752F" stroke-width="4" opacity=".6"/>
<path d="M-62,-12L-50,62M-22,-12L-18,68M22,-12L18,68M62,-12L50,62" stroke="#B9752F" stroke-width="4" opacity=".6"/>
<rect x="-100" y="-24" width="200" height="18" rx="9" fill="#F2BE7C"/></g>`;

/**
 * The circles share a centre and go from large to small, because each covers the middle of the one
 * before. The first has to reach the corners: the farthest is about 531 away, well within 720.
 */
const light = [
  ['#7CCBEA', 720],
  ['#9BD8EC', 505],
  ['#BFE6EC', 350],
  ['#E6F4E0', 235],
].map(([colour, r]) => `<circle cx="360" cy="330" r="${r}" fill="${colour}"/>`);

/** Draws a meadow at Easter, optionally with the mascot. */
export function easter(mascot = '') {
  // The mascot goes in front of the hills but behind the basket, the nearest eggs and the twigs.
  // Its text has to use the coordinates of the 720 by 720 image.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="720" viewBox="0 0 720 720" fill="none">${light.join('')}
<path d="M0,452Q150,372,330,430T720,396V720H0Z" fill="#A9D977"/><path d="M0,520Q240,430,470,494T720,480V720H0Z" fill="#86C653"/>
${inGrass(6, 190, 462, 0.5, -12)}${inGrass(8, 604, 452, 0.52, 10)}${tulip(246, 498, 9, '#F74923', '#D2340F')}${tulip(268, 506, 8, '#F9B233', '#E0900B')}
<path d="M0,590Q360,520,720,580V720H0Z" fill="#63AE38"/>
${tulip(62, 600, 17, '#F28AA5', '#DD6A88')}${tulip(100, 588, 14, '#F9B233', '#E0900B')}${tulip(676, 560, 14, '#F74923', '#D2340F')}
${mascot}${basket}${inGrass(1, 132, 628, 1.05, -14)}${inGrass(2, 212, 664, 0.86, 12)}${inGrass(5, 452, 672, 0.8, -9)}
${daisy(300, 676, 13)}${daisy(46, 676, 15)}${daisy(352, 700, 10)}${daisy(690, 690, 14)}${twig(1)}${twig(-1)}</svg>`;
}

export const easterWithMascot = () =>
  easter(
    `<g transform="translate(352 458) scale(1.02)">${owl({ leftWing: 96, rightWing: 30, lean: -4, look: [-6, -8], hat: 'hare' })}</g>${egg(7, 118, 398, 1.1, -12)}`,
  );

/**
 * Returns the position of a juggled egg. It flies in a high arc from one wing to the other, and
 * returns in front of the belly.
 */
function flight(time) {
  // The share of the loop spent in the high arc; the way back takes the other 0.32.
  const up = 0.68;
  if (time < up) {
    const part = time / up;
    // 4 * part * (1 - part) runs from 0 to 1 and back, so the arc peaks 380 above the wings, at y
    // = -436 when time is 0.34.
    return { x: -206 + 412 * part, y: -56 - 4 * 380 * part * (1 - part) };
  }
  const part = (time - up) / (1 - up);
  // Starts where the arc ended, at 206,-56, and ends where it began, so the egg never jumps.
  // Halfway, y is -56 + 84 = 28.
  return { x: 206 - 412 * part, y: -56 + 4 * 84 * part * (1 - part) };
}

/** Draws the mascot juggling three eggs on a transparent background. */
export function jugglingFrame(time) {
  // Three beats per loop, one for each egg. All waves here complete a whole number of turns, so
  // the last frame leads back to the first.
  const beat = sin(6 * PI * time);
  const pose = {
    lean: 2 * sin(2 * PI * time),
    squash: 0.012 * beat,
    leftWing: 88 + 9 * beat,
    rightWing: 88 - 9 * beat,
    look: [7 * sin(2 * PI * time * 3), -12],
    hat: 'hare',
  };
  const eggs = [3, 1, 4].map((number, i) => {
    // The eggs follow the same route a third of a loop apart. At time 0 the first is at the left
    // wing, the second near the top at about -4,-436, and the third close to the right wing.
    const { x, y } = flight((time + i / 3) % 1);
    return egg(number, x, y, 1.15, 360 * time + 120 * i);
  });
  // The eggs come after the owl, so that they pass in front of the belly. At this scale the
  // highest point of an egg's middle is 412 - 0.8 * 436 = 63, which leaves room for the egg
  // itself.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 564" fill="none">
<g transform="translate(240 412) scale(.8)">${owl(pose)}${eggs.join('')}</g></svg>`;
}
