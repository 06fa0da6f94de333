// Converts SVG text to image files, using rsvg-convert and ImageMagick.
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const assets = new URL('../../src/assets/', import.meta.url);

export function toPng(svg, width, file) {
  // The URL "." relative to the file is its folder, which may already exist.
  mkdirSync(new URL('.', file), { recursive: true });
  execFileSync('rsvg-convert', ['-w', width, '-o', fileURLToPath(file)], { input: svg });
}

export function toJpeg(svg, width, file, quality = 82) {
  // Without -o the PNG goes to standard output. The limit of 64 MiB replaces Node's much smaller
  // default, which a large image would exceed.
  const png = execFileSync('rsvg-convert', ['-w', width], { input: svg, maxBuffer: 2 ** 26 });
  const options = ['-strip', '-interlace', 'Plane', '-quality', quality];
  mkdirSync(new URL('.', file), { recursive: true });
  execFileSync('convert', ['png:-', ...options, fileURLToPath(file)], { input: png });
}
