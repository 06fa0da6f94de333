// Crops the app's photographs from the rendered images. Each entry contains the image, the share of
// its width, and the horizontal and vertical position of the crop from 0 to 1.
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { assets } from './render.js';

const rendered = new URL('../../sandbox/pictures/', import.meta.url);

/** Images for the rows of the Park tab, and for the adventure on the Start tab. */
const tiles = {
  'etenendrinken.jpg': ['pancakes', 0.55, 0.55, 0.6],
  'ophetpark.jpg': ['pool', 0.6, 0.1, 0.5],
  'funenentertainment.jpg': ['playground', 0.5, 0.45, 0.6],
  'adventure.jpg': ['gate', 0.62, 0.52, 0.6],
  'orx/etenendrinken.jpg': ['restaurant', 0.5, 0.1, 0.8],
  'orx/ophetresort.jpg': ['spa', 0.6, 0.45, 0.6],
  'orx/funenentertainment.jpg': ['tennis', 0.6, 0.35, 0.9],
  'orx/adventure.jpg': ['treetops', 0.62, 0.3, 0.9],
};

/** Images for promotions without an image of their own. */
const offers = {
  'meals.jpg': ['pizza', 0.6, 0.5, 0.5],
  'reservations.jpg': ['tennis', 0.6, 0.35, 0.9],
  'restaurant.jpg': ['restaurant', 0.5, 0.1, 0.8],
  'wifi.jpg': ['living', 0.5, 0.1, 0.8],
  'gourmetbbq.jpg': ['camping', 0.5, 0.7, 0.9],
  'breakfast.jpg': ['rolls', 0.72, 0.5, 0.45],
  'bikerental.jpg': ['bicycles', 0.5, 0.7, 0.9],
  'groceries.jpg': ['groceries', 0.62, 0.5, 0.5],
};

/** The app blurs these images behind an icon, so that only their colours are recognisable. */
const backdrops = {
  'bel-de-receptie.jpg': ['heath', 0.5, 0.3, 0.6],
  'contact-met-receptie.jpg': ['reception', 0.4, 0.5, 0.6],
  'mail-de-receptie.jpg': ['canal', 0.5, 0.6, 0.6],
  'nu-uitchecken.jpg': ['jetty', 0.5, 0.5, 0.9],
  'parkplattegrond.jpg': ['lake', 0.5, 0.2, 0.3],
  'reserveringsdetails.jpg': ['living', 0.5, 0.1, 0.8],
  'route-naar-accommodatie.jpg': ['forest', 0.5, 0.2, 0.9],
  'route-naar-het-park.jpg': ['dunes', 0.6, 0.7, 0.7],
  'schade-melden.jpg': ['forest', 0.4, 0.75, 0.2],
  'uitcheckmoment-doorgeven.jpg': ['dusk', 0.5, 0.4, 0.5],
  'whatsapp-de-receptie.jpg': ['valley', 0.5, 0.4, 0.7],
};

function cut([picture, share, left, top], { width, quality = 80 }, target) {
  const source = fileURLToPath(new URL(`${picture}.jpg`, rendered));
  const size = execFileSync('identify', ['-format', '%w %h', source], { encoding: 'utf8' });
  const [fullWidth, fullHeight] = size.split(' ').map(Number);
  const side = Math.min(Math.round(fullWidth * share), fullHeight);
  const x = Math.round((fullWidth - side) * left);
  const y = Math.round((fullHeight - side) * top);
  const file = new URL(`images/${target}`, assets);
  mkdirSync(new URL('.', file), { recursive: true });
  const crop = ['-crop', `${side}x${side}+${x}+${y}`, '+repage', '-resize', width];
  const output = ['-strip', '-interlace', 'Plane', '-quality', quality, fileURLToPath(file)];
  execFileSync('convert', [source, ...crop, ...output]);
}

for (const [target, from] of Object.entries(tiles)) cut(from, { width: 360 }, target);
for (const [target, from] of Object.entries(offers)) cut(from, { width: 180 }, `promo/${target}`);
for (const [target, from] of Object.entries(backdrops)) {
  cut(from, { width: 180, quality: 72 }, `blur-images/${target}`);
}
