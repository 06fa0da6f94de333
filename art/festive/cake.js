// The birthday cake opens: each tier falls on the last one, squashes and settles.
import { writeFileSync } from 'node:fs';
import { animation, layer, part } from '../motion/lottie.js';

const FRAMES = 75;
const middle = 256;
const sprinkles = ['#66CEF5', '#B0D411', '#F7931D', '#FFFFFF'];

function icing({ foot, width, height, order }) {
  const count = Math.round(width / 34);
  const drop = width / count;
  const top = foot - height;
  let data = `M${middle - width / 2},${top}`;
  for (let i = 0; i < count; i++) {
    const length = [20, 34, 24, 40, 18, 30][(i + order * 2) % 6];
    data += `V${top + length - 8}a${drop / 2},${drop / 2},0,0,0,${drop},0`;
  }
  return `${data}V${top}Z`;
}

function tier({ foot, width, height, colour, shade, cover, order }) {
  const [left, right, top] = [middle - width / 2, middle + width / 2, foot - height];
  const body = `M${left},${top}H${right}V${foot - 10}Q${right},${foot},${right - 12},${foot}H${left + 12}Q${left},${foot},${left},${foot - 10}Z`;
  const side = `M${middle + width * 0.26},${top}H${right}V${foot - 10}Q${right},${foot},${right - 12},${foot}H${middle + width * 0.2}Q${middle + width * 0.3},${foot - height / 2},${middle + width * 0.26},${top}Z`;
  const lid = `M${left},${top}a${width / 2},${width * 0.075},0,0,1,${width},0a${width / 2},${width * 0.075},0,0,1,${-width},0Z`;
  const crumbs = Array.from({ length: 7 }, (_, i) => {
    const [x, y] = [middle - width * 0.4 + i * width * 0.13, foot - height * 0.28 - (i % 3) * 9];
    const data = `M${x - 7},${y}a3,3,0,0,1,3,-3h8a3,3,0,0,1,0,6h-8a3,3,0,0,1,-3,-3Z`;
    return part(data, sprinkles[i % 4]);
  });
  const start = 6 + order * 9;
  const rest = [middle, foot, 0];
  return layer(
    `tier ${order + 1}`,
    [
      ...crumbs,
      part(lid, cover),
      part(icing({ foot, width, height, order }), cover),
      part(side, shade),
      part(body, colour),
    ],
    {
      about: rest,
      at: [
        [start, [middle, foot - 560, 0], [0.55, 0, 0.9, 0.6]],
        [start + 9, rest, [0.2, 0.6, 0.4, 1]],
        [start + 13, [middle, foot - 14, 0], [0.5, 0, 0.8, 1]],
        [start + 17, rest],
      ],
      scale: [
        [start + 8, [100, 100, 100], [0.3, 0, 0.4, 1]],
        [start + 11, [109, 84, 100], [0.3, 0, 0.4, 1]],
        [start + 15, [96, 107, 100], [0.3, 0, 0.4, 1]],
        [start + 20, [100, 100, 100]],
      ],
      from: start,
    },
  );
}

const plate = layer(
  'plate',
  [
    part('M56,424a200,26,0,0,1,400,0a200,26,0,0,1,-400,0Z', '#FFFFFF'),
    part('M56,430a200,28,0,0,1,400,0a200,28,0,0,1,-400,0Z', '#D4D8DA'),
    part('M216,440H296L316,486H196Z', '#E3E8EA'),
  ],
  {
    about: [256, 440, 0],
    scale: [
      [0, [0, 0, 100], [0.2, 0.9, 0.3, 1]],
      [8, [100, 100, 100]],
    ],
  },
);

const pink = { colour: '#F7B6C2', shade: '#E592A6', cover: '#FFFFFF' };
const cream = { colour: '#FFE3B0', shade: '#F1C581', cover: '#F74923' };
const brown = { colour: '#C98A52', shade: '#A86B3A', cover: '#FFF3DC' };
const cake = animation('cake-opening', FRAMES, [
  tier({ foot: 236, width: 150, height: 76, order: 2, ...pink }),
  tier({ foot: 322, width: 226, height: 86, order: 1, ...cream }),
  tier({ foot: 418, width: 306, height: 96, order: 0, ...brown }),
  plate,
]);
writeFileSync(new URL('../out/cake-opening.json', import.meta.url), JSON.stringify(cake));
