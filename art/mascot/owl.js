// The mascot, a round owl with a red scarf. Its feet are at y = 172, and its middle is at x = 0.
const colours = {
  feathers: '#2A8C86',
  line: '#0F4A4B',
  belly: '#FFF0D4',
  bellyShade: '#F3D9AE',
  face: '#FFF7E8',
  beak: '#F7931D',
  beakShade: '#E0740B',
  scarf: '#F74923',
  scarfShade: '#D2340F',
  eye: '#0B222E',
};

// Colours for animated GIFs, which stay small only without gradients.
const plain = { body: '#237F7A', wing: '#17625F' };

/**
 * The ids are looked up by url(#body) and url(#wing), in owl as well as in owlWing, so a rename
 * has to reach those places too. Several owls on one HTML page share these ids, which works
 * because the definitions are identical.
 */
const gradients = `<linearGradient id="body" x1=".2" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="#2A8C86"/><stop offset="1" stop-color="#17615F"/></linearGradient>
<linearGradient id="wing" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#237A76"/><stop offset="1" stop-color="#12524F"/></linearGradient>`;

/**
 * The outline mirrors itself around x = 0 and ends at y = 164, just below the tops of the feet.
 * The feet are drawn first, so the body covers where they join.
 */
const body =
  'M-104,-150C-116,-176,-112,-196,-106,-206C-82,-196,-62,-188,-46,-176H46C62,-188,82,-196,106,-206C112,-196,116,-176,104,-150C132,-110,142,-40,138,20C134,110,84,164,0,164S-134,110,-138,20C-142,-40,-132,-110,-104,-150Z';

const belly = `<path d="M0,14C58,14,92,48,90,90C86,134,50,156,0,156S-86,134,-90,90C-92,48,-58,14,0,14Z" fill="${colours.belly}"/>
<path d="M-44,66q10,12,20,0M-8,66q10,12,20,0M28,66q10,12,20,0M-26,96q10,12,20,0M10,96q10,12,20,0M-8,126q10,12,20,0" stroke="${colours.bellyShade}" stroke-width="7" stroke-linecap="round" fill="none"/>`;

const beak = `<path d="M-15,-58Q0,-70,15,-58Q12,-36,0,-26Q-12,-36,-15,-58Z" fill="${colours.beak}"/>
<path d="M4,-65Q11,-62,15,-58Q12,-36,0,-26Q8,-44,4,-65Z" fill="${colours.beakShade}"/>`;

const partyHat = `<g transform="translate(6 -158) rotate(9)"><path d="M-44,6L0,-96L44,6Q0,22,-44,6Z" fill="#F7931D"/>
<path d="M10,-73L44,6Q26,13,8,14Z" fill="#E0740B"/><path d="M-31,-24L26,-36L33,-19L-38,-6ZM-14,-63L13,-67L19,-52L-20,-48Z" fill="#FFE08A"/>
<circle cy="-100" r="15" fill="#B0D411"/><circle cx="-4" cy="-104" r="5" fill="#fff" opacity=".6"/></g>`;

/**
 * `side` is -1 or 1 and mirrors the position and the tilt. The ear's own outline is symmetrical,
 * so it needs no flipping.
 */
const ear =
  side => `<g transform="translate(${side * 26} -175) rotate(${side * 11})"><path d="M-22,8C-34,-40,-24,-112,0,-124C24,-112,34,-40,22,8Z" fill="#FFF7E8"/>
<path d="M-11,2C-17,-36,-12,-86,0,-98C12,-86,17,-36,11,2Z" fill="#F5A9B8"/></g>`;
/** A headband with hare's ears. */
const hareEars = `${ear(-1)}${ear(1)}<path d="M-72,-160Q0,-196,72,-160L70,-146Q0,-180,-70,-146Z" fill="#F28AA5"/>`;
/**
 * The keys are the accepted values of `hat`. For undefined the lookup finds nothing, and owl falls
 * back to an empty string, which keeps the word "undefined" out of the SVG.
 */
const hats = { party: partyHat, hare: hareEars };

/**
 * The shoulder is at 0,0 and the wing hangs down from there, so a plain rotation turns it around
 * the shoulder. `fill` may be a colour or a reference to a gradient.
 */
const feathers =
  fill => `<path d="M-16,-34C34,-42,66,10,58,66C54,100,36,128,18,138C12,126,8,122,0,120C-6,108,-10,100,-18,96C-34,60,-40,-20,-16,-34Z" fill="${fill}"/>
<path d="M4,30C18,44,22,66,18,92M-14,36C-4,52,-2,70,-4,90" stroke="${colours.line}" stroke-width="5" stroke-linecap="round" fill="none" opacity=".35"/>`;

/**
 * The transforms work from right to left: turn, mirror, then move to the shoulder at x = -118 or
 * 118. Because the mirroring comes after the turn, a larger angle lifts either wing outwards: 0
 * hangs down, 90 points sideways, and 146 reaches above the shoulder.
 */
const wing = (side, angle, fill) =>
  `<g transform="translate(${side * 118} -20) scale(${side} 1) rotate(${-angle})">${feathers(fill)}</g>`;

/**
 * The pupil and both glints move together by `look`, in units of the drawing, with positive y
 * pointing down. The pupil has a radius of 23 in a white of 35, so a look longer than about 12
 * pushes it over the edge of the white.
 */
function eye(x, [lookX, lookY], blink) {
  // The upper edge is a half circle slightly larger than the white. The lower edge bends halfway
  // to its control point: at blink 1 that point is at y = -34, and the lid reaches -56. At blink 0
  // the edge would be straight and still cover the upper half of the eye, so the lid is then left
  // out.
  const lid = `<path d="M${x - 36},-78a36,36,0,0,1,72,0Q${x},${-78 + blink * 44},${x - 36},-78Z" fill="${colours.feathers}"/>`;
  return `<circle cx="${x}" cy="-78" r="47" fill="${colours.face}"/><circle cx="${x}" cy="-78" r="35" fill="#fff"/>
<circle cx="${x + lookX}" cy="${-76 + lookY}" r="23" fill="${colours.eye}"/>
<circle cx="${x + lookX + 8}" cy="${-86 + lookY}" r="8" fill="#fff"/>
<circle cx="${x + lookX - 8}" cy="${-66 + lookY}" r="4" fill="#fff" opacity=".8"/>${blink ? lid : ''}`;
}

/**
 * The outline is 66 units wide and starts at its left end, so the feet at -70 and 4 lie evenly
 * around the middle. A positive `lift` moves the foot down, and owl passes opposite signs so that
 * one foot rises while the other sinks.
 */
function foot(x, lift) {
  return `<path d="M${x},${160 + lift}a12,12,0,0,1,22,-6a13,13,0,0,1,24,0a12,12,0,0,1,20,8c0,10,-66,10,-66,-2Z" fill="${colours.beak}"/>`;
}

/** Draws one wing, with its shoulder at 0,0. */
export const owlWing = () => `<defs>${gradients}</defs>${feathers('url(#wing)')}`;

/**
 * The loose end turns in addition to the lean of the whole body, so it swings further than the owl
 * does. With a lean of 5 it is at -12 + 8 = -4 degrees relative to the body.
 */
function scarf(lean) {
  return `<path d="M-122,-16Q0,44,122,-16L126,12Q0,76,-126,12Z" fill="${colours.scarf}"/>
<path d="M-126,12Q0,76,126,12L125,4Q0,64,-125,4Z" fill="${colours.scarfShade}"/>
<g transform="translate(62 28) rotate(${-12 + lean * 1.6})"><path d="M-16,-6H18L26,74L-6,80Z" fill="${colours.scarf}"/>
<path d="M8,-6H18L26,74L14,76Z" fill="${colours.scarfShade}"/><path d="M-4,60L24,56L25,64L-5,69Z" fill="#FFE08A"/></g>`;
}

/**
 * Draws the mascot. `lean` and the wings are in degrees, and `hop`, `step` and `look` in units. `squash`
 * is a share of the height, `blink` goes from 0 to 1, and `hat` is "party", "hare" or undefined.
 */
export function owl({
  lean = 0,
  hop = 0,
  squash = 0,
  leftWing = 18,
  rightWing = 18,
  blink = 0,
  look = [0, 0],
  step = 0,
  hat,
  shadow = true,
  flat = false,
  wings = true,
} = {}) {
  // The shadow stays outside the hopping group, and shrinks and fades as the owl rises. A hop of
  // 44 gives a width radius of 90 and an opacity of about 0.18.
  const ground = `<ellipse cy="172" rx="${112 - hop * 0.5}" ry="${17 - hop * 0.08}" fill="#0B222E" opacity="${0.26 - hop * 0.0018}"/>`;
  const fill = flat ? plain : { body: 'url(#body)', wing: 'url(#wing)' };
  // Later shapes cover earlier ones. The feet hop but neither lean nor squash, as they are outside
  // the inner group. That group moves y = 160 to the origin, squashes, leans and moves back, so
  // the body pivots where it meets the feet. A squash of 0.05 makes it 1.05 times as wide and 0.95
  // times as high.
  return `<defs>${gradients}</defs>${shadow ? ground : ''}
<g transform="translate(0 ${-hop})">${foot(-70, step)}${foot(4, -step)}
<g transform="translate(0 160) rotate(${lean}) scale(${1 + squash} ${1 - squash}) translate(0 -160)">
<path d="${body}" fill="${fill.body}"/>${belly}${eye(-45, look, blink)}${eye(45, look, blink)}${beak}
${scarf(lean)}${wings ? wing(-1, leftWing, fill.wing) + wing(1, rightWing, fill.wing) : ''}${hats[hat] ?? ''}</g></g>`;
}
