// Draws the pictures that come with the app, apart from the rendered ones.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { oops, peep, thanks } from '../mascot/scenes.js';
import { mistyMorning, starrySky } from './landscapes.js';
import { assets, toJpeg, toPng } from './render.js';

const images = new URL('images/', assets);

/** Moves from one value to the next between the given moments, easing in and out. */
function follow(time, keys) {
  const next = keys.findIndex(([at]) => at > time);
  if (next <= 0) return keys.at(next)[1];
  const [[start, from], [end, to]] = keys.slice(next - 1, next + 1);
  const share = 0.5 - 0.5 * Math.cos((Math.PI * (time - start)) / (end - start));
  return from + (to - from) * share;
}

function oopsFrame(time) {
  const raised = follow(time, [
    [0.12, 0],
    [0.24, 1],
    [0.78, 1],
    [0.94, 0],
    [1, 0],
  ]);
  const toGuest = follow(time, [
    [0.3, 0],
    [0.38, 1],
    [0.66, 1],
    [0.74, 0],
    [1, 0],
  ]);
  const blinks = [0.34, 0.52].some(at => Math.abs(time - at) < 0.02);
  const still = follow(time, [
    [0.3, 0],
    [0.36, 1],
    [0.64, 1],
    [0.7, 0],
    [1, 0],
  ]);
  const sway = raised * (1 - still) * Math.sin(2 * Math.PI * time * 3);
  const pose = {
    leftWing: 20 + 126 * raised + 5 * sway,
    rightWing: 20 + 126 * raised - 5 * sway,
    lean: 4 * sway,
    hop: follow(time, [
      [0.13, 0],
      [0.2, 16],
      [0.27, 0],
      [1, 0],
    ]),
    look: [9 - 9 * toGuest, 9 - 10 * toGuest],
    blink: blinks ? 1 : 0,
    flat: true,
  };
  return oops(pose, Math.sin(2 * Math.PI * time * 5) * Math.exp(-8 * time));
}

function animate(frame, { count, rate, width, colours }, file) {
  const folder = mkdtempSync(join(tmpdir(), 'frames-'));
  for (let i = 0; i < count; i++) {
    const name = `${String(i).padStart(3, '0')}.png`;
    toPng(frame(i / count), width, pathToFileURL(join(folder, name)));
  }
  const palette = `split[a][b];[a]palettegen=max_colors=${colours}:stats_mode=full[p];[b][p]paletteuse=dither=none`;
  const gif = fileURLToPath(file);
  const frames = join(folder, '%03d.png');
  execFileSync('ffmpeg', [
    '-v',
    'error',
    '-y',
    '-framerate',
    rate,
    '-i',
    frames,
    '-vf',
    palette,
    gif,
  ]);
  execFileSync('gifsicle', ['-b', '-O3', '--lossy=20', gif], { stdio: 'ignore' });
  rmSync(folder, { recursive: true });
}

toJpeg(mistyMorning(), 1080, new URL('image-not-available.jpg', images));
toJpeg(starrySky(), 1170, new URL('starry-sky.jpg', images));
toJpeg(thanks(), 1080, new URL('pimmo-feedback.jpg', images));
toPng(peep(), 420, new URL('pimmo-above-the-fold.png', images));
const loop = { count: 30, rate: 10, width: 560, colours: 56 };
animate(oopsFrame, loop, new URL('pimmo-oops.gif', images));
