// Creates the app's drawn images, and the mascot's animations for the operator's website.
import { readFileSync } from 'node:fs';
import { easter, easterWithMascot, jugglingFrame } from '../mascot/easter.js';
import { oopsFrame, partyFrame, walkingFrame } from '../mascot/loops.js';
import { overTheHill, peep, thanks } from '../mascot/scenes.js';
import { animate } from './animate.js';
import { confettiFrame, sunriseFrame } from './celebrations.js';
import { mistyMorning, starrySky } from './landscapes.js';
import { assets, toJpeg, toPng } from './render.js';

/**
 * The slash at the end is needed: without it, new URL would replace the last folder instead of
 * adding a file name to it.
 */
const images = new URL('images/', assets);
const website = new URL('../../sandbox/pictures/', import.meta.url);
/** The map pin of the "location" illustration, cropped for a small tile. */
const pin = readFileSync(new URL('illustrations/tvk-light/location.svg', assets), 'utf8').replace(
  /<svg [^>]*>/,
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="106 94 176 176" fill="none">',
);
/** Options for an animation that the app shows in a circle of 200 points. */
const celebration = { count: 24, rate: 10, width: 360 };

// These calls run one after another as soon as the module is loaded, and they overwrite existing
// images. A failing converter throws, so the images after it are not made.
toJpeg(mistyMorning(), 1080, new URL('image-not-available.jpg', images));
toJpeg(starrySky(), 1170, new URL('starry-sky.jpg', images));
toJpeg(thanks(), 1080, new URL('pimmo-feedback.jpg', images));
toJpeg(overTheHill(), 360, new URL('pimmo-app.jpg', images));
// The crop is a square of 176 units, which fits the square tile without distortion.
toJpeg(pin, 180, new URL('promo/map.jpg', images));
toJpeg(easter(), 1080, new URL('easter.jpg', images));
toJpeg(easterWithMascot(), 1080, new URL('pimmo-easter.jpg', images));
toPng(peep(), 420, new URL('pimmo-above-the-fold.png', images));
// The extension selects the format in animate. Here 30 frames at 10 per second last 3 seconds.
animate(oopsFrame, { count: 30, rate: 10, width: 560 }, new URL('pimmo-oops.gif', images));
// Both celebrations take 24 / 10 = 2.4 seconds per loop.
animate(confettiFrame, celebration, new URL('pimmo-confetti.webp', images));
animate(sunriseFrame, celebration, new URL('orx-zonsopkomst.webp', images));
animate(partyFrame, { count: 20, rate: 12, width: 800 }, new URL('pimmo-party.webp', website));
animate(walkingFrame, { count: 20, rate: 13, width: 440 }, new URL('pimmo-walking.webp', website));
// The 30 frames divide evenly over three eggs, so each egg follows the one before it by exactly 10
// frames.
animate(jugglingFrame, { count: 30, rate: 14, width: 440 }, new URL('pimmo-easter.webp', website));
