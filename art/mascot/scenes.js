// Images of the mascot, 720 units wide and high. Each shows a meadow and an object in front of
// rings of light.
import { owl } from './owl.js';

/**
 * Pairs of a colour and a radius, from large to small, because each circle is painted over the one
 * before. The first must fill the image: the furthest corner is about 531 units from the centre at
 * 360,330.
 */
const rings = [
  ['#2E9E7E', 720],
  ['#47AC80', 505],
  ['#63BB82', 350],
  ['#82CA86', 235],
];

const meadow = `<path d="M0,590Q360,540,720,590V720H0Z" fill="#1F7F68"/><path d="M0,640Q300,590,720,652V720H0Z" fill="#1A7260"/>`;

/**
 * Joins strings of SVG markup in the order of the arguments, so the last shape is in front. The
 * light and the meadow come first and lie behind all shapes.
 */
function scene(...shapes) {
  const light = rings.map(([colour, r]) => `<circle cx="360" cy="330" r="${r}" fill="${colour}"/>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="720" viewBox="0 0 720 720" fill="none">${light.join('')}${meadow}${shapes.join('')}</svg>`;
}

/**
 * The centre of the blossom is at x,y. One petal above it is repeated in turns of 72 degrees, a
 * fifth of a circle. The stem comes first so that the blossom hides its top; with size 17 it is
 * 40.8 units long.
 */
const flower = (x, y, size, petals) =>
  `<path d="M${x},${y}v${size * 2.4}" stroke="#14594B" stroke-width="${size * 0.28}" stroke-linecap="round"/>${[0, 72, 144, 216, 288].map(angle => `<ellipse cx="${x}" cy="${y - size * 0.62}" rx="${size * 0.36}" ry="${size * 0.5}" fill="${petals}" transform="rotate(${angle} ${x} ${y})"/>`).join('')}<circle cx="${x}" cy="${y}" r="${size * 0.34}" fill="#F7931D"/>`;

const flowers = [flower(92, 606, 17, '#FFE08A'), flower(146, 640, 13, '#FFFFFF')].join('');

/** Draws a dropped ice cream. `slip` makes the cone sink further, from 0 to 1. */
const iceCream = slip => `<g transform="translate(556 640)">
<ellipse cx="4" cy="20" rx="88" ry="15" fill="#0B3A2E" opacity=".28"/>
<path d="M-74,14C-84,-2,-62,-8,-52,-18C-44,-46,-22,-56,4,-54C34,-54,50,-38,54,-16C66,-8,88,0,78,14C58,26,-56,26,-74,14Z" fill="#F7B6C2"/>
<path d="M18,-52C40,-48,50,-34,54,-16C66,-8,88,0,78,14C66,21,40,24,12,24C44,8,40,-28,18,-52Z" fill="#E592A6"/>
<g transform="rotate(${13 + slip * 5} 0 -40) translate(0 ${slip * 5})"><path d="M-38,-46Q0,-32,38,-46L6,-152Q0,-160,-6,-152Z" fill="#F2BE7C"/>
<path d="M14,-39Q28,-41,38,-46L6,-152Q3,-157,0,-157Z" fill="#D9944C"/>
<path d="M-30,-70L22,-40M-22,-96L32,-64M-14,-122L24,-92M30,-70L-22,-40M22,-96L-32,-64M14,-122L-24,-92" stroke="#B9752F" stroke-width="3" opacity=".6"/></g></g>`;

/**
 * The ice cream comes last and lies in front of the owl. With this scale the feet stand at 444 +
 * 172 * 1.16, about y = 644, on the meadow. A `slip` below 0, which the fading wave in oopsFrame
 * also yields, tilts the cone back and raises it.
 */
export function oops(pose, slip) {
  return scene(
    flowers,
    `<g transform="translate(318 444) scale(1.16)">${owl(pose)}</g>`,
    iceCream(slip),
  );
}

/**
 * The same outline is drawn twice, first shifted and faint as a shadow, so a change of shape must
 * be made in both paths.
 */
const heartCard = `<g transform="translate(548 196) rotate(8)"><path d="M-84,-64H84A22,22,0,0,1,106,-42V36A22,22,0,0,1,84,58H-20L-62,98L-54,58H-84A22,22,0,0,1,-106,36V-42A22,22,0,0,1,-84,-64Z" fill="#0B3A2E" opacity=".18" transform="translate(6 9)"/>
<path d="M-84,-64H84A22,22,0,0,1,106,-42V36A22,22,0,0,1,84,58H-20L-62,98L-54,58H-84A22,22,0,0,1,-106,36V-42A22,22,0,0,1,-84,-64Z" fill="#FFFFFF"/>
<path d="M0,36C-46,8,-42,-34,-18,-34C-8,-34,0,-25,0,-17C0,-25,8,-34,18,-34C42,-34,46,8,0,36Z" fill="#F74923"/></g>`;

/**
 * The raised right wing and the look to the upper right point to the card, which is drawn last and
 * so covers whatever it overlaps.
 */
export function thanks() {
  return scene(
    flowers,
    flower(628, 612, 15, '#FFFFFF'),
    flower(560, 652, 18, '#FFE08A'),
    `<g transform="translate(322 436) scale(1.2)">${owl({ leftWing: 20, rightWing: 118, lean: -4, look: [5, -5] })}</g>`,
    heartCard,
  );
}

/** Draws the mascot behind a hill. The lower half stays free for text. */
export function overTheHill() {
  // Here the order does the hiding: both hills come after the owl and cover its lower part as well
  // as the usual meadow. The feet end up near y = 508, behind the hills, so a shadow would not be
  // seen.
  return scene(
    `<g transform="translate(360 322) scale(1.08)">${owl({ leftWing: 24, rightWing: 122, lean: -3, look: [0, 4], shadow: false })}</g>`,
    '<path d="M0,418Q230,344,430,384T720,372V720H0Z" fill="#1F7F68"/>',
    '<path d="M0,486Q300,410,720,470V720H0Z" fill="#1A7260"/>',
    flower(96, 402, 15, '#FFE08A'),
    flower(634, 398, 14, '#FFFFFF'),
  );
}

/** Draws the mascot looking up from the lower edge of the image. */
export function peep() {
  // This image has no background, unlike those made by scene. The owl's origin is at y = 392 of
  // 420, so the lower edge cuts off the body a little below its middle.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="420" height="420" viewBox="0 0 420 420" fill="none">
<g transform="translate(186 392) scale(.98)">${owl({ leftWing: 12, rightWing: 128, lean: -3, look: [-8, -13], shadow: false })}</g></svg>`;
}

/** Draws the mascot dancing, with confetti behind and in front of it. */
export function party(pose, papers) {
  // An odd number of papers loses none: slice cuts off the fraction in both calls, so 25 papers
  // are split into 12 behind and 13 in front.
  const half = papers.length / 2;
  return scene(
    ...papers.slice(0, half),
    `<g transform="translate(360 452) scale(1.2)">${owl(pose)}</g>`,
    ...papers.slice(half),
  );
}
