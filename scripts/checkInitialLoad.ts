/**
 * Checks the size of the JavaScript that a browser loads before the first screen, which are the scripts
 * in index.html. `docs/architecture.md` explains how to keep them small.
 */
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** Largest allowed size of the compressed scripts, in kilobytes. */
const budget = 510;

for (const brand of ['tovema', 'orlimont']) {
  const page = readFileSync(`dist/web/${brand}/index.html`, 'utf8');
  const scripts = [...page.matchAll(/<script src="\/([^"]+)"/g)].map(([, name]) => name);
  const sizes = scripts.map(name => gzipSync(readFileSync(`dist/web/${brand}/${name}`)).length);
  const total = sizes.reduce((sum, size) => sum + size, 0) / 1024;
  console.log(`${brand}: ${total.toFixed(0)} KB of ${budget}`);
  if (total === 0 || total > budget) process.exitCode = 1;
}
