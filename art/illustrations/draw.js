// Draws the app's illustrations, each for both brands and both themes.
import { mkdirSync, writeFileSync } from 'node:fs';
import { palettes } from './palettes.js';
import { booking } from './scenes/booking.js';
import { bookingKey } from './scenes/booking-key.js';
import { discover } from './scenes/discover.js';
import { done } from './scenes/done.js';
import { enjoy } from './scenes/enjoy.js';
import { experience } from './scenes/experience.js';
import { hand } from './scenes/hand.js';
import { location } from './scenes/location.js';
import { microphone } from './scenes/microphone.js';
import { notifications } from './scenes/notifications.js';
import { sound } from './scenes/sound.js';
import { Picture } from './things.js';

/**
 * Each key names the SVG file, and each function draws its scene into the picture it receives.
 */
const scenes = {
  booking,
  'booking-key': bookingKey,
  discover,
  done,
  enjoy,
  experience,
  hand,
  location,
  microphone,
  notifications,
  sound,
};
const folder = new URL('../../src/assets/illustrations/', import.meta.url);

/**
 * With four variants per scene, a row of eight images shows two scenes.
 */
let sheet = '<!doctype html><style>body { display: grid; grid-template-columns: repeat(8, 1fr) }';
sheet += ' img { width: 100% } .dark { background: #212123 }</style>';
for (const [name, draw] of Object.entries(scenes)) {
  for (const variant of Object.keys(palettes)) {
    // Every drawing needs a new picture, because the picture collects the shapes, ids and random
    // state. A fresh one restarts them, so the result doesn't depend on which scenes came before.
    const picture = new Picture(variant);
    draw(picture);
    const file = new URL(`${variant}/${name}.svg`, folder);
    // The dot resolves to the folder that contains the file, here the variant's own.
    mkdirSync(new URL('.', file), { recursive: true });
    writeFileSync(file, picture.svg());
    // The part after the hyphen becomes the class, so a variant ending in -dark gets the dark
    // background.
    sheet += `<img class="${variant.split('-')[1]}" src="../../src/assets/illustrations/${variant}/${name}.svg">`;
  }
}
mkdirSync(new URL('../sheets/', import.meta.url), { recursive: true });
writeFileSync(new URL('../sheets/illustrations.html', import.meta.url), sheet);
