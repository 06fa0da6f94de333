// Renders the video that explains how to allow access to the location in a phone's settings.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { toPng } from '../images/render.js';

/**
 * Rate and length give 100 pictures, at times from 0 to 4.95 seconds.
 */
const RATE = 20;
const SECONDS = 5;
const [green, dark, grey, pale] = ['#3f9d4b', '#24312b', '#8fa39a', '#c3cfc9'];

/** Returns a function that goes smoothly from 0 to 1 between two times. */
const from = (start, end) => time => {
  // Clamping keeps the result at 0 before the start and at 1 after the end, so frame can add and
  // subtract such steps freely.
  const t = Math.min(Math.max((time - start) / (end - start), 0), 1);
  // The curve is flat at both ends: a quarter of the way gives about 0.16, and half gives 0.5.
  return t * t * (3 - 2 * t);
};

/**
 * Each icon is drawn around 0,0 and takes its fill from the group that `icon` puts around it. The
 * stroke isn't inherited, so the microphone names its colour itself.
 */
const icons = {
  camera: `<rect x="-12" y="-8" width="24" height="17" rx="4"/><circle cy=".5" r="4.6" fill="#fff"/>`,
  pin: `<path d="M0-13a9.5 9.5 0 0 1 9.5 9.5c0 6.5-9.5 15.5-9.5 15.5s-9.5-9-9.5-15.5a9.5 9.5 0 0 1 9.5-9.5z"/><circle cy="-3.5" r="3.6" fill="#fff"/>`,
  bell: `<path d="M-10 6c3-3 2-7 3-10 1-4 3.5-6 7-6s6 2 7 6c1 3 0 7 3 10z"/><circle cy="9" r="3"/>`,
  microphone: `<rect x="-4.5" y="-12" width="9" height="15" rx="4.5"/><path d="M-8-2a8 8 0 0 0 16 0M0 6v6" stroke="${grey}" stroke-width="2.6" fill="none" stroke-linecap="round"/>`,
};
const icon = (name, x, y) =>
  `<g transform="translate(${x} ${y})" fill="${name === 'pin' ? green : grey}">${icons[name]}</g>`;
const card = (y, isPressed) =>
  `<rect x="120" y="${y - 27}" width="240" height="54" rx="14" fill="${isPressed ? '#dff1e4' : '#fff'}"/>`;
/**
 * A rounded bar stands in for a line of text. `y` is its middle, so it lines up with an icon at
 * the same height.
 */
const words = (x, y, width, height, colour) =>
  `<rect x="${x}" y="${y - height / 2}" width="${width}" height="${height}" rx="${height / 2}" fill="${colour}"/>`;

const entry = (y, name, width, isPressed = false) =>
  `${card(y, isPressed)}${icon(name, 150, y)}${words(180, y, width, 10, pale)}
<path d="M336 ${y - 6}l6 6-6 6" stroke="${pale}" stroke-width="3" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * `chosen` runs from 0 to 1. The dot grows with it up to a radius of 6, while the ring and the bar
 * switch colour once it passes 0.5.
 */
const choice = (y, width, chosen, isPressed = false) =>
  `${card(y, isPressed)}<circle cx="150" cy="${y}" r="11" fill="none" stroke="${chosen > 0.5 ? green : pale}" stroke-width="3"/>
<circle cx="150" cy="${y}" r="${6 * chosen}" fill="${green}"/>${words(180, y, width, 10, chosen > 0.5 ? grey : pale)}`;

function frame(time) {
  // 0 shows the list and 1 shows the choices. It returns to 0 at the very end, so that a repeated
  // film continues with the list.
  const slide = from(1.55, 2.05)(time) - from(4.75, 5)(time);
  const chosen = from(3.1, 3.3)(time);
  // The first tap presses the entry with the pin, the second the lowest choice. Either one also
  // shrinks the finger.
  const taps = [time > 1.2 && time < 1.6, time > 3 && time < 3.4];
  const [comes, moves, goes] = [from(0.4, 1.15), from(2.2, 2.95), from(3.7, 4.3)].map(f => f(time));
  // Each movement adds to the ones before. The finger goes from 300,440 to 270,196, then to
  // 280,320 and back to the start. The heights 196 and 320 are those of the rows it taps, so they
  // must change together.
  const x = 300 - 30 * comes + 10 * moves + 20 * goes;
  const y = 440 - 244 * comes + 124 * moves + 120 * goes;
  const seen = from(0.3, 0.6)(time) - from(3.9, 4.3)(time);
  // Both pages lie side by side, 276 units apart, which is the width of the screen. The clip path
  // hides the page that is outside.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 480"><rect width="480" height="480" fill="#eef3f0"/>
<clipPath id="screen"><rect x="102" y="40" width="276" height="400" rx="30"/></clipPath>
<rect x="92" y="30" width="296" height="420" rx="40" fill="${dark}"/><rect x="102" y="40" width="276" height="400" rx="30" fill="#f2f6f4"/>
<g clip-path="url(#screen)"><g transform="translate(${-276 * slide} 0)">${words(120, 84, 118, 16, dark)}
${entry(134, 'camera', 90)}${entry(196, 'pin', 112, taps[0])}${entry(258, 'bell', 74)}${entry(320, 'microphone', 100)}</g>
<g transform="translate(${276 - 276 * slide} 0)">${icon('pin', 134, 86)}${words(158, 84, 96, 16, dark)}
${choice(196, 84, 1 - chosen)}${choice(258, 124, 0)}${choice(320, 104, chosen, taps[1])}</g></g>
<g opacity="${seen}" transform="translate(${x} ${y}) scale(${taps.includes(true) ? 0.82 : 1})">
<circle r="25" fill="${dark}" opacity=".16"/><circle r="17" fill="#fff" stroke="${dark}" stroke-width="3"/></g></svg>`;
}

const folder = mkdtempSync(join(tmpdir(), 'film-'));
for (let index = 0; index < RATE * SECONDS; index++) {
  // Three digits match the %03d that ffmpeg reads below, which counts up from 000 without gaps.
  const name = `${String(index).padStart(3, '0')}.png`;
  toPng(frame(index / RATE), 480, pathToFileURL(join(folder, name)));
}
const target = fileURLToPath(
  new URL('../../sandbox/pictures/location-permission.mp4', import.meta.url),
);
// The call waits until ffmpeg is done, so the pictures may be deleted after it. An existing film
// is overwritten, and its index is moved to the front so that playback can start before the whole
// file has loaded.
execFileSync('ffmpeg', [
  ...['-y', '-v', 'error', '-framerate', RATE, '-i', join(folder, '%03d.png')],
  ...['-codec:v', 'libx264', '-pix_fmt', 'yuv420p', '-crf', '26', '-preset', 'veryslow'],
  ...['-movflags', '+faststart', target],
]);
rmSync(folder, { recursive: true });
