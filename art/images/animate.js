// Creates animated images: a GIF for flat colours, or a WebP for images with soft transparent
// edges.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { toPng } from './render.js';

function toGif(folder, rate, target) {
  const palette =
    'split[a][b];[a]palettegen=max_colors=56:stats_mode=full[p];[b][p]paletteuse=dither=none';
  const frames = ['-framerate', rate, '-i', join(folder, '%03d.png')];
  execFileSync('ffmpeg', ['-v', 'error', '-y', ...frames, '-vf', palette, target]);
  execFileSync('gifsicle', ['-b', '-O3', '--lossy=20', target], { stdio: 'ignore' });
}

function toWebp(folder, names, rate, target) {
  const options = ['-loop', 0, '-min_size', '-lossy', '-q', 62, '-m', 6];
  const frames = names.map(name => join(folder, name));
  const each = ['-d', Math.round(1000 / rate)];
  execFileSync('img2webp', [...options, ...each, ...frames, '-o', target], { stdio: 'ignore' });
}

/**
 * Renders an animation. `frame` returns the SVG text for a time from 0 to 1, and the last frame
 * leads back to the first.
 */
export function animate(frame, { count, rate, width }, file) {
  const folder = mkdtempSync(join(tmpdir(), 'frames-'));
  const names = Array.from({ length: count }, (_, i) => `${String(i).padStart(3, '0')}.png`);
  for (const [i, name] of names.entries()) {
    toPng(frame(i / count), width, pathToFileURL(join(folder, name)));
  }
  const target = fileURLToPath(file);
  if (target.endsWith('.gif')) toGif(folder, rate, target);
  else toWebp(folder, names, rate, target);
  rmSync(folder, { recursive: true });
}
