// Writes each brand's app icon, adaptive icon and splash image, and the icon of the web app.
import { writeFileSync } from 'node:fs';
import { assets, toPng } from '../images/render.js';
import { brands } from './marks.js';

const square = content =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${content}</svg>`;
const centred = (mark, scale) =>
  `<g transform="translate(50 50) scale(${scale}) translate(-50 -51)">${mark}</g>`;

for (const [name, { background, mark, solid }] of Object.entries(brands)) {
  const stops = background.map((colour, i) => `<stop offset="${i / 2}" stop-color="${colour}"/>`);
  const ground = `<linearGradient id="ground" x2="1" y2="1">${stops.join('')}</linearGradient>
<rect width="100" height="100" fill="url(#ground)"/>`;
  const files = {
    // Android shows a circle with two thirds of the width, and crops the rest differently on each
    // device.
    'adaptive-background': [ground, 432],
    'adaptive-foreground': [centred(mark, 0.56), 432],
    'adaptive-monochrome': [centred(solid, 0.56), 432],
    // Android shows the outline of this icon in one colour beside a notification.
    notification: [centred(solid, 1), 96],
    icon: [ground + centred(mark, 0.86), 1024],
    splash: [centred(mark, 1), 600],
  };
  for (const [file, [content, width]] of Object.entries(files)) {
    toPng(square(content), width, new URL(`brand/${name}/${file}.png`, assets));
  }
  const rounded = `<clipPath id="round"><rect width="100" height="100" rx="22"/></clipPath>
<g clip-path="url(#round)">${ground}${centred(mark, 0.9)}</g>`;
  writeFileSync(new URL(`../../public/${name}.svg`, import.meta.url), `${square(rounded)}\n`);
}
