// Renders the birthday videos, loops of 3.2 seconds. Every movement ends where it began, so that
// the loop has no jump.
// To render only one: `npx node festive/party.js boomerang-orx`
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { balloonsFrame } from '../images/celebrations.js';
import { toPng } from '../images/render.js';
import { owl } from '../mascot/owl.js';

/**
 * At the 30 frames per second passed to ffmpeg, 96 frames last 3.2 seconds. Change both together.
 */
const FRAMES = 96;
/**
 * Keep this a multiple of 4. The papers sway at half the beat, and with 4 even a paper that falls
 * once completes a whole sway per loop.
 */
const BOUNCES = 4;
const colours = ['#B0D411', '#FFE08A', '#F74923', '#66CEF5', '#FFFFFF', '#F7931D'];

/**
 * A fixed start gives the same papers in every run. The state stays between 1 and 2147483646, so
 * it can't get stuck at zero.
 */
let seed = 5;
function random() {
  seed = (seed * 16807) % 2147483647;
  return seed / 2147483647;
}

/**
 * The order of the random calls decides every value, so an added call changes the papers after it.
 * The number of falls is a whole number, 1 or 2, which brings each paper back to its start.
 */
const papers = Array.from({ length: 46 }, (_, i) => ({
  x: random() * 720,
  y: random() * 860,
  size: 8 + random() * 9,
  falls: 1 + Math.floor(random() * 2),
  turn: random() * 360,
  colour: colours[i % 6],
  sway: 8 + random() * 18,
  phase: random() * 2 * Math.PI,
}));

function paper({ x, y, size, falls, turn, colour, sway, phase }, time) {
  const beat = Math.PI * BOUNCES * time * falls;
  // Wraps between -60 and 800, so the jump back to the top happens outside the picture of 720. For
  // example, y 800 with one fall is at 95 after a quarter of the loop.
  const down = ((y + time * 860 * falls) % 860) - 60;
  const aside = x + sway * Math.sin(beat / 2 + phase);
  // Shrinks the height to make the paper seem to tumble. The added 1 in the height keeps a thin
  // edge visible when this is 0.
  const seen = Math.abs(Math.cos(beat + phase));
  return `<rect x="${-size / 2}" y="${-size * 0.8 * seen}" width="${size}" height="${size * 1.6 * seen + 1}" rx="2" fill="${colour}" transform="translate(${aside} ${down}) rotate(${turn + time * 360 * falls})"/>`;
}

const rays = Array.from({ length: 12 }, (_, i) => {
  const edge = angle => `${360 + 900 * Math.cos(angle)},${390 + 900 * Math.sin(angle)}`;
  return `<path d="M360,390L${edge((i * Math.PI) / 6)}L${edge(((i + 0.5) * Math.PI) / 6)}Z"/>`;
});

/** Draws a frame of the main brand's video, in which the mascot dances. */
function danceFrame(time) {
  const index = Math.round(time * FRAMES);
  const swing = Math.sin(Math.PI * BOUNCES * time);
  // An exponent below 1 lifts the middle values, so the mascot stays near the top for longer. In
  // frame 12 the swing is 1 and the hop its full 46.
  const hop = Math.abs(swing) ** 0.8 * 46;
  // The squash is 0.055 on the ground and fades to 0 at a hop of 12. The eyes close in the last 4
  // frames of each 48.
  const pose = {
    lean: swing * 9,
    hop,
    squash: Math.max(0, 1 - hop / 12) * 0.055,
    leftWing: 46 + 44 * swing,
    rightWing: 46 - 44 * swing,
    look: [5 * swing, -3],
    blink: index % 48 > 43 ? 1 : 0,
    hat: 'party',
  };
  const falling = papers.map(item => paper(item, time));
  // Rays repeat every 30 degrees, so a turn of 60 ends on the same image. The first 26 papers fall
  // behind the mascot, the other 20 in front.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="720" viewBox="0 0 720 720">
<defs><radialGradient id="air" cx=".5" cy=".5" r=".75"><stop offset="0" stop-color="#8FD08A"/><stop offset="1" stop-color="#2E9E7E"/></radialGradient>
<radialGradient id="spot"><stop offset="0" stop-color="#FFF6C9" stop-opacity=".85"/><stop offset="1" stop-color="#FFF6C9" stop-opacity="0"/></radialGradient></defs>
<rect width="720" height="720" fill="url(#air)"/><g fill="#fff" opacity=".13" transform="rotate(${time * 60} 360 390)">${rays.join('')}</g>
<circle cx="360" cy="380" r="330" fill="url(#spot)"/><path d="M0,610Q360,560,720,610V720H0Z" fill="#1F7F68"/>${falling.slice(0, 26).join('')}
<g transform="translate(360 440) scale(1.18)">${owl(pose)}</g>${falling.slice(26).join('')}</svg>`;
}

function film(frame, name) {
  const folder = mkdtempSync(join(tmpdir(), 'party-'));
  for (let i = 0; i < FRAMES; i++) {
    // Three digits with leading zeros match the %03d pattern that ffmpeg reads.
    const file = join(folder, `${String(i).padStart(3, '0')}.png`);
    toPng(frame(i / FRAMES), 720, pathToFileURL(file));
  }
  const tune = join(folder, 'tune.wav');
  execFileSync('/usr/bin/python3', [fileURLToPath(new URL('tune.py', import.meta.url)), tune]);
  const input = ['-framerate', '30', '-i', join(folder, '%03d.png'), '-i', tune];
  const video = ['-c:v', 'libx264', '-crf', '24', '-pix_fmt', 'yuv420p', '-movflags', '+faststart'];
  // The file ends with the shorter stream, so a longer tune can't extend the loop.
  const sound = ['-c:a', 'aac', '-b:a', '96k', '-shortest'];
  const target = new URL(`../../src/assets/cake/${name}.mp4`, import.meta.url);
  const options = [...input, ...video, ...sound, fileURLToPath(target)];
  execFileSync('ffmpeg', ['-v', 'error', '-y', ...options]);
  rmSync(folder, { recursive: true });
}

/**
 * Each key is both the argument that selects a film and the name of its file.
 */
const films = { boomerang: danceFrame, 'boomerang-orx': balloonsFrame };
const [, , only] = process.argv;
for (const [name, frame] of Object.entries(films)) {
  if (!only || only === name) film(frame, name);
}
