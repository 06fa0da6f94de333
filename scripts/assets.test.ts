import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import paths from '../src/assets/iconPaths.json';
import { icons } from '../src/assets/icons';

const assets = 'src/assets';
const filesIn = (folder: string) =>
  readdirSync(join(assets, folder), { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name));

test('every icon has a glyph in the font and a path for the canvas', () => {
  const font = readFileSync(`${assets}/fonts/icomoon.ttf`);
  // Position of the table with the font's characters (cmap format 12). Each group in it has three
  // 32-bit numbers: the first character, the last one and the first glyph.
  const list = font.indexOf(Buffer.from([0, 12, 0, 0]));
  const groups = Array.from({ length: font.readUInt32BE(list + 12) }, (_, i) => list + 16 + i * 12);
  const missing = Object.entries(icons).filter(([, code]) =>
    groups.every(at => code < font.readUInt32BE(at) || code > font.readUInt32BE(at + 4)),
  );
  expect(missing).toEqual([]);
  expect(Object.keys(paths).sort()).toEqual(Object.keys(icons).sort());
});

test('every illustration exists for both brands, light and dark', () => {
  const [first, ...others] = ['tvk-light', 'tvk-dark', 'orx-light', 'orx-dark'].map(variant =>
    readdirSync(`${assets}/illustrations/${variant}`).sort(),
  );
  for (const variant of others) expect(variant).toEqual(first);
});

test.each([
  ['fonts', 70],
  ['illustrations', 12],
  ['loaders', 12],
  ['welcome', 60],
  ['flags', 10],
  ['brand', 80],
  ['images', 155],
  ['sounds', 105],
])('no file in %s is larger than %i KB', (folder, limit) => {
  expect(filesIn(folder).filter(file => statSync(file).size > limit * 1024)).toEqual([]);
});
