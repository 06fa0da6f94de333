// The animations that greet the guest after signing in. The app plays them at half speed, so that
// they last three seconds.
import { animation, group, layer, part } from './lottie.js';

/**
 * At the default rate of 29.97, 46 frames last about 1.5 seconds, or 3 at half speed.
 */
const FRAMES = 46;
const POP = [0.2, 0.8, 0.3, 1];

/** Creates confetti that flies out of the middle, slows down and fades. */
function confetti(colours, start) {
  return Array.from({ length: 14 }, (_, i) => {
    // The pieces are spread evenly around the circle, then shifted by 0, 0.2 or 0.4 radians. This
    // looks random but gives the same file on every build.
    const angle = (i / 14) * 2 * Math.PI + (i % 3) * 0.2;
    // The reach is 168, 186, 204 or 222 units, which keeps the pieces within the canvas of 512.
    const reach = 168 + (i % 4) * 18;
    const to = [256 + reach * Math.cos(angle), 250 + reach * Math.sin(angle), 0];
    // Every third piece is round, and the others are rectangles.
    const paper = part(
      i % 3 ? 'M-14,-7H14V7H-14Z' : 'M11,0A11,11,0,1,1,-11,0A11,11,0,1,1,11,0Z',
      colours[i % colours.length],
    );
    // The piece fades out from frame 38 to 45, the last one shown. `start` + 3 has to stay below
    // 38 to keep the keys in order.
    return layer(`paper ${i + 1}`, [paper], {
      at: [
        [start, [256, 250, 0], [0.1, 0.7, 0.3, 1]],
        [FRAMES - 3, to],
      ],
      turn: [
        [start, 0],
        [FRAMES, (i % 2 ? 1 : -1) * 240],
      ],
      opacity: [
        [start, 0],
        [start + 3, 100],
        [FRAMES - 8, 100],
        [FRAMES - 1, 0],
      ],
      from: start,
      to: FRAMES,
    });
  });
}

/**
 * Grows a shape out of the point `about`, which stays in place. It overshoots to 108% wide and 94%
 * high, swings back to 97% and 104%, and rests 17 frames after the start.
 */
const grow = (start, about) => ({
  about,
  scale: [
    [start, [0, 0, 100], POP],
    [start + 9, [108, 94, 100]],
    [start + 13, [97, 104, 100]],
    [start + 17, [100, 100, 100]],
  ],
  from: start,
});

/** Creates Tovema's animation: a house among trees grows, and its door opens. */
export function tovemaWelcome() {
  const foot = [256, 404, 0];
  const fir = 'M256,84L352,212H326L396,314H362L428,404H84L150,314H116L186,212H160Z';
  // The right half of the fir. It comes before the whole fir in the group, because earlier items
  // are on top.
  const shade = 'M256,84L352,212H326L396,314H362L428,404H256Z';
  const opening = 'M212,404V342A44,44,0,0,1,300,342V404Z';
  // Scaling around the lower left corner keeps that side fixed like a hinge. The door narrows from
  // 88 units to about 14 and uncovers the light, which has the same outline.
  const door = layer('door', [part(opening, '#F7931D')], {
    about: [212, 404, 0],
    scale: [
      [20, [100, 100, 100]],
      [32, [16, 100, 100]],
    ],
    from: 16,
  });
  // The confetti comes last, so it starts hidden behind the house and appears as it flies past the
  // edges.
  return animation('welcome-tovema', FRAMES, [
    door,
    layer('light', [part(opening, '#FFE9A8')], { from: 16 }),
    layer('house', [group(part(shade, '#3F9A3C'), part(fir, '#6EBB20'))], grow(0, foot)),
    ...confetti(['#F7931D', '#B0D411', '#66CEF5', '#F74923'], 22),
  ]);
}

/** Creates Orlimont's animation: the sun rises between the mountains. */
export function orlimontWelcome() {
  const arch = 'M112,420V236A144,144,0,0,1,400,236V420Z';
  const mountains = 'M112,420V352L188,282L256,346L312,298L400,372V420Z';
  const shade = 'M188,282L256,346L222,420H176L206,344ZM312,298L400,372V420H330L326,350Z';
  // Two half circles are needed, as an arc that ends where it starts isn't drawn.
  const disc = r => `M${r},0A${r},${r},0,1,1,${-r},0A${r},${r},0,1,1,${r},0Z`;
  // The sun and its glow share these keys and so keep the same centre. Both layers lie between the
  // mountains and the sky.
  const rise = [
    [12, [256, 352, 0], POP],
    [34, [256, 222, 0]],
  ];
  const glow = layer('glow', [part(disc(92), '#F7B48F')], {
    at: rise,
    opacity: [
      [14, 0],
      [34, 38],
    ],
    scale: [
      [14, [40, 40, 100]],
      [38, [100, 100, 100]],
    ],
    from: 12,
  });
  return animation('welcome-orlimont', FRAMES, [
    layer(
      'mountains',
      [group(part(shade, '#A9B5CF'), part(mountains, '#DFE5F0'))],
      grow(4, [256, 420, 0]),
    ),
    layer('sun', [part(disc(54), '#F16326')], { at: rise, from: 12 }),
    glow,
    layer('sky', [part(arch, '#0C378A')], grow(0, [256, 420, 0])),
    ...confetti(['#F16326', '#F7B48F', '#93A6CB'], 24),
  ]);
}
