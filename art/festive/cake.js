// Draws the birthday cake: its tiers, the mascot or cherry on top, the wall behind it, and the
// decoration around the party video.
import { mkdirSync, writeFileSync } from 'node:fs';
import { palettes } from '../illustrations/palettes.js';
import { Picture } from '../illustrations/things.js';
import { assets, toPng } from '../images/render.js';
import { owl, owlWing } from '../mascot/owl.js';

const folder = new URL('cake/', assets);
mkdirSync(folder, { recursive: true });
function save(name, svg) {
  writeFileSync(new URL(name, folder), svg);
  console.log(`${svg.length} ${name}`);
}

const SIZE = 512;
const MIDDLE = SIZE / 2;
const sprinkles = ['#66CEF5', '#B0D411', '#F7931D', '#F74923', '#FFE08A', '#FFFFFF'];

/** Returns a point on the front edge of a tier. `share` runs from 0 (left) to 1 (right). */
const onRim = ({ rx, ry }, y, share) => [
  MIDDLE - rx * Math.cos(Math.PI * share),
  y + ry * Math.sin(Math.PI * share),
];

/** Draws the visible side of a tier. */
const side = ({ rx, ry, lid, foot }) =>
  `M${MIDDLE - rx},${lid}V${foot}A${rx},${ry},0,0,0,${MIDDLE + rx},${foot}V${lid}A${rx},${ry},0,0,1,${MIDDLE - rx},${lid}Z`;

/**
 * Draws the icing on top of a tier. It runs down the side in drops with short gaps between them.
 */
function icing(tier, lengths) {
  const { rx, ry, lid } = tier;
  const count = 2 * lengths.length + 1;
  let data = `M${MIDDLE - rx},${lid}`;
  for (let i = 0; i < count; i++) {
    const [fromX, fromY] = onRim(tier, lid, i / count);
    const [x, y] = onRim(tier, lid, (i + 1) / count);
    const isDrop = i % 2 === 1;
    const length = isDrop ? lengths[(i - 1) / 2] : 9;
    const radius = Math.hypot(x - fromX, y - fromY) / 2;
    data += `L${fromX},${fromY + length}A${radius},${radius},0,0,${isDrop ? 0 : 1},${x},${y + length}`;
  }
  return `${data}L${MIDDLE + rx},${lid}A${rx},${ry},0,0,0,${MIDDLE - rx},${lid}Z`;
}

/** Draws a row of cream dots along the lower edge of a tier. */
function pearls(art, tier, count, [light, shade]) {
  const dots = Array.from({ length: count }, (_, i) => {
    const [x, y] = onRim(tier, tier.foot, (i + 0.5) / count);
    const r = 8.5;
    return (
      art.circle(x, y, r, shade) +
      art.circle(x - 1.2, y - 1.4, r - 1.8, light) +
      art.ellipse(x - 3, y - 3.6, 2.4, 1.6, '#FFFFFF', 0.9)
    );
  });
  return dots.join('');
}

function crumbs(art, tier, y, count) {
  const pieces = Array.from({ length: count }, (_, i) => {
    const share = (i + 0.2 + 0.6 * art.random()) / count;
    const [x, rim] = onRim(tier, y, share);
    const turn = Math.round(180 * art.random());
    const colour = sprinkles[i % sprinkles.length];
    const at = `translate(${Math.round(x)} ${Math.round(rim + 10 * art.random())}) rotate(${turn})`;
    return `<rect x="-5" y="-1.8" width="10" height="3.6" rx="1.8" fill="${colour}" transform="${at}"/>`;
  });
  return pieces.join('');
}

function tier(name, { colours, cover, pearl, drops, rows = [], ...shape }) {
  const art = new Picture('tvk-light', SIZE, SIZE);
  const { rx, ry, lid, foot } = shape;
  const [bright, body, shade] = colours;
  const [coverLight, coverShade] = cover;
  const frosting = icing(shape, drops);
  const right = `M${MIDDLE + 0.42 * rx},${lid - ry}H${MIDDLE + rx + 2}V${foot + ry}H${MIDDLE + 0.3 * rx}C${MIDDLE + 0.5 * rx},${foot},${MIDDLE + 0.48 * rx},${lid + ry},${MIDDLE + 0.42 * rx},${lid - ry}Z`;
  art.add(
    art.ellipse(MIDDLE + 5, foot + 7, rx + 8, ry + 3, '#0B222E', 0.16),
    art.path(side(shape), art.gradient([bright, body, body], 0, 0, 1, 0)),
    ...rows.map(row => row(art, shape)),
    art.clip(side(shape), art.path(right, shade, ' opacity=".55"')),
    art.place('translate(0 5)', art.path(frosting, shade, ' opacity=".5"')),
    art.path(frosting, coverLight),
    art.clip(frosting, art.path(right, coverShade, ' opacity=".75"')),
    art.ellipse(
      MIDDLE,
      lid,
      rx - 5,
      ry - 4,
      art.gradient([coverShade, coverLight], 0.9, 0.9, 0.2, 0.1),
    ),
    art.ellipse(MIDDLE - 0.1 * rx, lid - 1, 0.8 * rx, 0.72 * ry, coverLight, 0.75),
    ...drops.map((length, i) => {
      const [x, y] = onRim(shape, lid, (2 * i + 1.3) / (2 * drops.length + 1));
      return art.line(`M${x},${y + 4}V${y + length - 2}`, '#FFFFFF', 3, ' opacity=".5"');
    }),
    pearl ? pearls(art, shape, pearl.count, pearl.colours) : '',
  );
  save(`${name}.svg`, art.svg());
}

const dots = (art, shape) => {
  const rows = [0.5, 0.74].flatMap((down, row) =>
    Array.from({ length: 9 }, (_, i) => {
      const [x, y] = onRim(
        shape,
        shape.lid + down * (shape.foot - shape.lid),
        (i + 0.5 + row / 2) / 9.5,
      );
      return art.circle(x, y, 5, '#FFFFFF', 0.8);
    }),
  );
  return rows.join('');
};
const stripes = (art, shape) => {
  const lines = Array.from({ length: 17 }, (_, i) => {
    const [x, y] = onRim(shape, shape.lid, (i + 0.5) / 17);
    return `M${x},${y}v${shape.foot - shape.lid}`;
  });
  return art.line(lines.join(''), '#FFFFFF', 6, ' opacity=".5"');
};
const crumbled = (art, shape) =>
  crumbs(art, shape, shape.lid + 0.62 * (shape.foot - shape.lid), 22);

const creamy = ['#FFFFFF', '#EAD9CC'];
tier('tier-3', {
  rx: 115,
  ry: 31,
  lid: 176,
  foot: 242,
  colours: ['#FBC9D2', '#F49DB0', '#D8728B'],
  cover: ['#8F5638', '#693B24'],
  drops: [26, 40, 22, 34, 46, 24, 36],
  pearl: { count: 15, colours: creamy },
  rows: [dots],
});
tier('tier-2', {
  rx: 157,
  ry: 42,
  lid: 242,
  foot: 350,
  colours: ['#FFF3D9', '#FFE0A6', '#E9B25C'],
  cover: ['#F2708B', '#D04F6E'],
  drops: [30, 46, 26, 20, 26, 20, 28, 50, 32],
  pearl: { count: 19, colours: creamy },
  rows: [stripes],
});
tier('tier-1', {
  rx: 200,
  ry: 54,
  lid: 350,
  foot: 408,
  colours: ['#A86B45', '#8A5232', '#5E341E'],
  cover: ['#FFF6E6', '#E8CFB0'],
  drops: [20, 30, 18, 26, 20, 32, 18, 28, 22, 30, 20],
  pearl: { count: 23, colours: ['#F9B8C4', '#DB7C92'] },
  rows: [crumbled],
});

function plate() {
  const art = new Picture('tvk-light', SIZE, SIZE);
  art.add(
    art.ellipse(MIDDLE + 8, 436, 244, 54, '#0B222E', 0.14),
    art.ellipse(MIDDLE, 422, 238, 62, '#B9C6CC'),
    art.ellipse(MIDDLE, 414, 238, 62, art.gradient(['#FFFFFF', '#DCE5E8'], 0.1, 0, 0.9, 1)),
    `<ellipse cx="${MIDDLE}" cy="414" rx="228" ry="57" stroke="#F7C46B" stroke-width="3"/>`,
  );
  save('plate.svg', art.svg());
}
plate();

/** Draws the mascot without its wings, because the app animates them separately. */
const mascot = pose =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="480" viewBox="-200 -290 400 480" fill="none">${owl({ hat: 'party', shadow: false, wings: false, ...pose })}</svg>`;
save('mascot.svg', mascot({ look: [0, -4] }));
save('mascot-puffing.svg', mascot({ look: [-10, -8] }));
save(
  'wing.svg',
  `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="200" viewBox="-40 -50 120 200" fill="none">${owlWing()}</svg>`,
);

/** Draws the cherry that tops the cake of the brand without a mascot. */
function cherry() {
  const art = new Picture('tvk-light', 400, 480);
  const fruit =
    'M200,206C250,168,352,190,352,300C352,392,280,446,200,446C120,446,48,392,48,300C48,190,150,168,200,206Z';
  art.add(
    art.line('M200,214C204,140,236,74,300,34', '#5C7A1E', 13),
    art.path('M296,38C240,6,180,18,150,66C204,92,262,84,296,38Z', '#5FA63A'),
    art.path('M296,38C250,36,200,46,150,66C204,92,262,84,296,38Z', '#3F8430'),
    art.path(fruit, art.gradient(['#F0424A', '#C3142F'], 0, 0, 0.8, 1)),
    art.clip(
      fruit,
      art.path('M270,180C330,260,300,400,170,450H370V180Z', '#8F0B26', ' opacity=".45"'),
    ),
    art.ellipse(200, 222, 46, 13, '#8F0B26', 0.5),
    art.place('rotate(-28 120 272)', art.ellipse(120, 272, 20, 44, '#FFFFFF', 0.75)),
  );
  save('cherry.svg', art.svg());
}
cherry();

/** Draws a curled streamer. Its front is bright, and its back is dark. */
function ribbon(art, { x, y, turns, wide, pitch, band, colours }) {
  const strip = (from, to, top, colour) => {
    const [near, far, end] = [top + 0.2 * pitch, top + 0.3 * pitch, top + 0.5 * pitch];
    return art.path(
      `M${from},${top}C${from},${near},${to},${far},${to},${end}v${band}C${to},${far + band},${from},${near + band},${from},${top + band}Z`,
      colour,
    );
  };
  const each = draw => Array.from({ length: turns }, (_, i) => draw(y + i * pitch));
  return [
    ...each(top => strip(x + wide, x - wide, top + pitch / 2, colours[1])),
    ...each(top => strip(x - wide, x + wide, top, colours[0])),
  ];
}

for (const [name, colours] of Object.entries({
  orange: ['#FF9F2E', '#C96200'],
  blue: ['#38B6F2', '#0B78B0'],
  green: ['#9BCB1F', '#5C8A0C'],
  purple: ['#A876E8', '#6E3BBB'],
})) {
  const art = new Picture('tvk-light', 54, 300);
  art.add(...ribbon(art, { x: 27, y: -14, turns: 8, wide: 21, pitch: 37, band: 12, colours }));
  save(`streamer-${name}.svg`, art.svg());
}

/** Draws the ring of cream around the mascot. It hides the feet. */
function cream() {
  const art = new Picture('tvk-light', SIZE, SIZE);
  const ring = { rx: 90, ry: 25 };
  const blobs = Array.from({ length: 11 }, (_, i) => {
    const [x, y] = onRim(ring, 178, i / 10);
    const r = [15, 19, 16, 21, 17, 20, 18, 21, 15, 19, 16][i];
    return { x, y, r };
  });
  art.add(
    ...blobs.map(({ x, y, r }) => art.circle(x + 1, y + 4, r, '#E3CFC4')),
    ...blobs.map(({ x, y, r }) => art.circle(x, y, r, '#FFFFFF')),
    ...blobs.map(({ x, y, r }) => art.circle(x + 0.25 * r, y + 0.3 * r, 0.6 * r, '#F3E6DF')),
    ...blobs.map(({ x, y, r }) => art.circle(x - 0.15 * r, y - 0.1 * r, 0.72 * r, '#FFFFFF')),
  );
  save('splash.svg', art.svg());
}
cream();

/**
 * Draws the window and the lamp beside the cake. In the dark theme it is night and the lamp is on.
 */
function window(art) {
  const { tone } = art;
  const [x, y, width, height] = [20, 18, 92, 122];
  const pane = `M${x},${y + 10}a10,10,0,0,1,10,-10H${x + width - 10}a10,10,0,0,1,10,10V${y + height}H${x}Z`;
  const view = [
    art.rect(0, 0, 375, 320, 0, art.gradient(tone.sky)),
    art.circle(250, 96, 80, art.glow(tone.halo, 0.8)),
    art.circle(250, 96, 24, tone.sun),
    art.cloud(90, 70, 70),
    art.hill('M0,190C60,150,120,160,200,176S320,140,375,160', tone.far),
    art.hill('M0,222C90,196,240,206,375,190', tone.ridge),
    art.hill('M0,252C90,236,260,246,375,238', tone.meadow),
    art.firs([
      [90, 272, 96],
      [130, 278, 64],
      [290, 268, 84],
    ]),
  ];
  const curtain = (from, to) =>
    art.path(
      `M${from},${y - 8}H${to}C${to},${y + 50},${from + 0.35 * (to - from)},${y + 70},${from + 0.2 * (to - from)},${y + height + 2}H${from}Z`,
      art.gradient([tone.accent, tone.accentShade], 0, 0, 1, 1),
    );
  art.add(
    art.clip(pane, art.place(`translate(${x - 18} ${y}) scale(.36 .38)`, ...view)),
    art.line(
      `${pane}M${x + width / 2},${y}V${y + height}M${x},${y + 52}H${x + width}`,
      tone.paper,
      5,
    ),
    art.rect(x - 8, y + height, width + 16, 8, 3, art.gradient([tone.paper, tone.paperShade])),
    curtain(x - 7, x + 26),
    curtain(x + width + 7, x + width - 26),
    art.line(`M${x - 14},${y - 9}H${x + width + 14}`, tone.wood, 4.5),
  );
}

function shelf(art) {
  const { tone } = art;
  const picture = art.place(
    'rotate(3 100 50)',
    art.rect(69, 19, 62, 62, 4, tone.shadow, ' opacity=".16"'),
    art.rect(66, 16, 62, 62, 4, art.gradient([tone.wood, tone.woodShade], 0, 0, 1, 1)),
    art.rect(72, 22, 50, 50, 1, tone.paper),
    art.heart(97, 47, 17, art.gradient([tone.accent, tone.accentShade])),
  );
  const present = art.place(
    'translate(100 118)',
    art.rect(0, 0, 30, 24, 2, tone.festive),
    art.rect(20, 0, 10, 24, 2, tone.shadow, ' opacity=".14"'),
    art.rect(-2, -5, 34, 7, 2, tone.festive),
    art.rect(12, -5, 6, 29, 0, tone.paper),
    art.line('M15,-5C4,-17,0,-9,15,-5C30,-9,26,-17,15,-5', tone.paper, 3),
  );
  art.add(
    tone.night ? art.circle(76, 118, 50, art.glow(tone.pane, 0.45)) : '',
    picture,
    art.rect(56, 142, 90, 7, 3, art.gradient([tone.wood, tone.woodShade])),
    art.path('M66,149h6v9zM130,149h6v9z', tone.woodShade),
    art.lantern(76, 142, 34),
    present,
  );
}

for (const variant of Object.keys(palettes)) {
  for (const [name, draw] of Object.entries({ 'wall-1': window, 'wall-2': shelf })) {
    const art = new Picture(variant, name === 'wall-1' ? 130 : 180, 170);
    draw(art);
    save(`${name}-${variant}.svg`, art.svg());
  }
}

/**
 * Draws the decoration over the edge of the video: garlands above, streamers at the sides, and
 * confetti below.
 */
function frills() {
  const art = new Picture('tvk-light', 301, 340);
  const colours = ['#9358E3', '#0096FF', '#E30000', '#FA8305', '#ECE516', '#2DBD2F'];
  const shade = {
    '#9358E3': '#6E3BBB',
    '#0096FF': '#0071C7',
    '#E30000': '#AE0000',
    '#FA8305': '#CC6500',
    '#ECE516': '#C3B800',
    '#2DBD2F': '#1D9222',
  };
  const garland = (fromX, fromY, toX, toY, sag, count, first) => {
    const at = share => [
      fromX + (toX - fromX) * share,
      fromY + (toY - fromY) * share + 4 * sag * share * (1 - share),
    ];
    const flags = Array.from({ length: count }, (_, i) => {
      const [[x1, y1], [x2, y2]] = [at((i + 0.08) / count), at((i + 0.92) / count)];
      const [middle, low] = [(x1 + x2) / 2, (y1 + y2) / 2 + 1.15 * Math.hypot(x2 - x1, y2 - y1)];
      const colour = colours[(i + first) % colours.length];
      const tip = `${middle - 0.25 * (y2 - y1)},${low}`;
      return (
        art.path(`M${x1},${y1}L${x2},${y2}L${tip}Z`, colour) +
        art.path(`M${middle},${(y1 + y2) / 2}L${x2},${y2}L${tip}Z`, shade[colour])
      );
    });
    const [lowX, lowY] = [(fromX + toX) / 2, (fromY + toY) / 2 + 2 * sag];
    return (
      flags.join('') + art.line(`M${fromX},${fromY}Q${lowX},${lowY},${toX},${toY}`, '#FFFFFF', 2.2)
    );
  };
  const star = (x, y, r, colour, turn) => {
    const points = Array.from({ length: 10 }, (_, i) => {
      const [angle, far] = [(Math.PI * i) / 5 + turn, i % 2 ? 0.5 * r : r];
      return `${x + far * Math.sin(angle)},${y - far * Math.cos(angle)}`;
    });
    return art.line(`M${points.join('L')}Z`, colour, 3.5, ` fill="${colour}"`);
  };
  const rosette = (x, y, r, colour) => {
    const petals = Array.from({ length: 10 }, (_, i) => {
      const angle = (Math.PI * i) / 5;
      const [far, size] = [0.72 * r, 0.36 * r];
      return art.circle(
        x + far * Math.cos(angle),
        y + far * Math.sin(angle),
        size,
        i % 2 ? colour : shade[colour],
      );
    });
    return (
      petals.join('') + art.circle(x, y, 0.68 * r, '#FFFFFF') + star(x, y, 0.34 * r, colour, 0)
    );
  };
  const balloon = (x, y, r, colour, lean) =>
    art.line(
      `M${x},${y + r}C${x - lean},${y + 1.6 * r},${x + lean},${y + 2 * r},${x},${y + 3 * r}`,
      '#FFFFFF',
      1.6,
    ) +
    art.place(
      `rotate(${lean} ${x} ${y})`,
      art.path(`M${x},${y + 1.1 * r}l-5,8h10Z`, shade[colour]),
      art.ellipse(x, y, 0.88 * r, 1.12 * r, colour),
      art.path(
        `M${x + 0.3 * r},${y - 1.05 * r}a${0.88 * r},${1.12 * r},0,0,1,${-0.3 * r},${2.17 * r}a${1.5 * r},${1.5 * r},0,0,0,${0.3 * r},${-2.17 * r}Z`,
        shade[colour],
        ' opacity=".55"',
      ),
      art.ellipse(x - 0.38 * r, y - 0.5 * r, 0.14 * r, 0.3 * r, '#FFFFFF', 0.75),
    );
  const sides = { turns: 4, wide: 10, pitch: 25, band: 8 };
  art.add(
    garland(18, 18, 152, 12, 17, 6, 0),
    garland(150, 12, 284, 20, 17, 6, 2),
    ...ribbon(art, { ...sides, x: 17, y: 30, colours: ['#FA8305', '#C96200'] }),
    ...ribbon(art, { ...sides, x: 285, y: 32, turns: 3, colours: ['#0096FF', '#0068B8'] }),
    rosette(17, 18, 15, '#E30000'),
    rosette(151, 12, 11, '#FA8305'),
    rosette(285, 20, 15, '#9358E3'),
    balloon(42, 262, 17, '#0096FF', 8),
    balloon(20, 276, 18, '#E30000', -8),
    star(262, 312, 9, '#FFFFFF', 0.3),
    star(284, 292, 14, '#ECE516', -0.25),
    star(48, 326, 7, '#ECE516', -0.2),
  );
  toPng(art.svg(), 903, new URL('birthday_frills.png', folder));
}
frills();
