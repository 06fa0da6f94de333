// Writes the Lottie animations, and a contact sheet with frames of each.
import { mkdirSync, writeFileSync } from 'node:fs';
import { loader, loaders } from './loader.js';
import { orlimontWelcome, tovemaWelcome } from './welcome.js';

/**
 * The slash at the end matters: without it, file names would be resolved next to the folder
 * instead of inside it.
 */
const assets = new URL('../../src/assets/', import.meta.url);
/**
 * The sheet divides by one less than this to include the first and the last frame, so it must be
 * at least 2.
 */
const moments = 10;

const animations = {
  'welcome/tovema.json': tovemaWelcome(),
  'welcome/orlimont.json': orlimontWelcome(),
};
for (const [name, colours] of Object.entries(loaders)) {
  animations[`loaders/loader-${name}.json`] = loader(colours);
}

/**
 * With 46 frames, the ten players stop at frames 0, 5, 10 and so on up to 45. Each gets its own
 * copy of the data, as the player changes what it is given. The script's path is relative to the
 * sheets folder, where the page is written.
 */
let sheet = `<!doctype html><body style="background: #8a9aa0"><script src="../node_modules/lottie-web/build/player/lottie_svg.min.js"></script>
<script>function show(animationData) { for (let i = 0; i < ${moments}; i++) {
  const container = document.body.appendChild(document.createElement('div'));
  container.style = 'display: inline-block; width: 150px';
  lottie.loadAnimation({ container, animationData: structuredClone(animationData), autoplay: false })
    .goToAndStop((i * (animationData.op - 1)) / ${moments - 1}, true) } }</script>`;
for (const [file, data] of Object.entries(animations)) {
  const text = JSON.stringify(data);
  mkdirSync(new URL('.', new URL(file, assets)), { recursive: true });
  writeFileSync(new URL(file, assets), text);
  sheet += `<script>show(${text})</script><br>`;
  console.log(`${text.length} ${file}`);
}
mkdirSync(new URL('../sheets/', import.meta.url), { recursive: true });
writeFileSync(new URL('../sheets/motion.html', import.meta.url), sheet);
